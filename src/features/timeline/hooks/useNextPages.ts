import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import type { Page } from '@/model/page';
import { getNextPage, isLastPage } from '@/model/paging';

type Outcome = { meta: { requestStatus: string; aborted?: boolean } };

type Timeline = {
  load: (page: number) => Promise<Outcome | undefined>;
  /** Both as they are at the moment. */
  getPage: () => Page;
  getSize: () => number;
  /** Where the timeline was opened, 0 for its newest entries. */
  startPage?: number;
};

/** Loads the older pages of a timeline, one on each call of `next`. */
export function useNextPages({ load, getPage, getSize, startPage = 0 }: Timeline) {
  const [isLoadingNextPage, setIsLoadingNextPage] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);

  /** Loads one page. Answers whether it brought nothing that was not shown before and there are more. */
  async function loadNextPage(): Promise<boolean> {
    const shown = getSize();
    const next = getNextPage(startPage, getPage());
    const outcome = await load(next);
    if (outcome?.meta.requestStatus !== 'fulfilled') {
      if (!outcome?.meta.aborted) haptic.error();
      setIsNextPageError(!outcome?.meta.aborted);
      return false;
    }
    const reached = getPage();
    return getNextPage(startPage, reached) > next && !isLastPage(reached) && getSize() === shown;
  }

  async function next() {
    if (isLoadingNextPage || isLastPage(getPage())) return;
    setIsLoadingNextPage(true);
    setIsNextPageError(false);
    // Messages that arrived since have moved older ones on: a whole page can be known already.
    while (await loadNextPage());
    setIsLoadingNextPage(false);
  }

  return { next, isLoadingNextPage, isNextPageError };
}
