import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import type { Page } from '@/model/page';
import { getNextPage, isLastPage } from '@/model/paging';

type Outcome = { meta: { requestStatus: string; aborted?: boolean } };

type Timeline = {
  load: (page: number) => Promise<Outcome | undefined>;
  /** Return the present values from the store. */
  getPage: () => Page;
  getSize: () => number;
  /** The page with which the timeline was opened; 0 for the newest entries. */
  startPage?: number;
};

/** Loads one older page of a timeline with each call of `next`. */
export function useNextPages({ load, getPage, getSize, startPage = 0 }: Timeline) {
  const [isLoadingNextPage, setIsLoadingNextPage] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);

  /** Loads one page. Returns true if all its entries were loaded before and there are further pages. */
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
    // New messages shift older ones to the next page, so a whole page can be loaded already. Go on to the next one then.
    while (await loadNextPage());
    setIsLoadingNextPage(false);
  }

  return { next, isLoadingNextPage, isNextPageError };
}
