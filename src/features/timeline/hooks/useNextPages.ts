import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import type { Outcome } from '@/core/store/loading';
import type { Page } from '@/model/page';
import { isLastPage } from '@/model/paging';

/** Loads older entries with each call of `next`. `getPage` returns the present value from the store. */
export function useNextPages(load: () => Promise<Outcome | undefined>, getPage: () => Page) {
  const [isLoadingNextPage, setIsLoadingNextPage] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);

  async function next() {
    if (isLoadingNextPage || isLastPage(getPage())) return;
    setIsLoadingNextPage(true);
    setIsNextPageError(false);
    const outcome = await load();
    if (outcome?.meta.requestStatus !== 'fulfilled') {
      if (!outcome?.meta.aborted) haptic.error();
      setIsNextPageError(!outcome?.meta.aborted);
    }
    setIsLoadingNextPage(false);
  }

  return { next, isLoadingNextPage, isNextPageError };
}
