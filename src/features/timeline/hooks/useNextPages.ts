/*
 * Runs one load at a time until the last page is reached, and reports a failure by haptic feedback
 * and a flag that the next attempt clears.
 */
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useAbortedPage } from '@/core/helpers/useAbortedPage';
import type { Outcome } from '@/core/store/loading';
import type { Page } from '@/model/page';
import { isLastPage } from '@/model/paging';

/** Loads older entries with each call of `next`. `getPage` returns the present value from the store. */
export function useNextPages(load: () => Promise<Outcome | undefined>, getPage: () => Page) {
  const [isLoading, setIsLoading] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);
  const repeatIfAborted = useAbortedPage(next, getPage, isLoading);

  async function next() {
    if (isLoading || isLastPage(getPage())) return;
    setIsLoading(true);
    setIsNextPageError(false);
    const outcome = await load();
    // A missing outcome counts as a failure too. An aborted request does not: it gives neither
    // feedback nor an error, and its outcome goes to `repeatIfAborted`.
    if (outcome?.meta.requestStatus !== 'fulfilled') {
      if (!outcome?.meta.aborted) haptic.error();
      setIsNextPageError(!outcome?.meta.aborted);
    }
    repeatIfAborted(outcome);
    setIsLoading(false);
  }

  return { next, isNextPageError };
}
