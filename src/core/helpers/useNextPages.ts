import { useRef, useState } from 'react';
import { isLastPage, type PageRequest } from '@/model/paging';
import { loadFurther, type Reach } from '../store/lists';
import type { Outcome } from '../store/loading';
import { haptic } from './haptic';
import { useAbortedPage } from './useAbortedPage';

export type NextPages = {
  /** Returns the present value from the store. */
  getReach: () => Reach;
  /** The number of entries that `next` adds. */
  pageSize: number;
  loadPage: (page: PageRequest) => Promise<Outcome | undefined>;
  /** Play no haptic feedback when a page fails. */
  isQuiet?: boolean;
};

/** Loads older entries with each call of `next`. After a failure the list calls it again when the user scrolls on. */
export function useNextPages({ getReach, pageSize, loadPage, isQuiet = false }: NextPages) {
  const [isLoading, setIsLoading] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);
  /** The end of the list at which the latest load began. */
  const begun = useRef<Pick<Reach, 'end'>>(undefined);
  const getPage = () => getReach().page;
  const repeatIfAborted = useAbortedPage(next, getPage, isLoading);

  async function next() {
    const { end, page } = getReach();
    // Do not refuse merely because a load is under way. The list asks for the next page as soon as the store has the
    // previous one, just before that load's promise resolves. It asks only once, so a refusal would end the paging.
    if (isLastPage(page) || (begun.current && begun.current.end === end)) return;
    const load = { end };
    begun.current = load;
    setIsLoading(true);
    setIsNextPageError(false);
    const outcome = await loadFurther(getReach, pageSize, loadPage);
    if (begun.current !== load) return;
    begun.current = undefined;
    if (outcome?.meta.requestStatus !== 'fulfilled') {
      if (!outcome?.meta.aborted && !isQuiet) haptic.error();
      setIsNextPageError(!outcome?.meta.aborted);
    }
    repeatIfAborted(outcome);
    setIsLoading(false);
  }

  return { next, isNextPageError };
}
