import { loadFurther, type Reach } from '@/core/store/lists';
import type { Page } from '@/model/page';
import { isLastPage as isLast, type PageRequest } from '@/model/paging';
import { useAbortedPage } from './useAbortedPage';
import { type Load, type LoadReason, useLoads } from './useLoads';

type List = {
  /** The key for `useLoads`. Nothing is loaded while it is empty. */
  key: string;
  /** The list's state in the store. */
  isLoading: boolean;
  page: Page;
  /** Returns the present value from the store. */
  getReach: () => Reach;
  reload: (reason: LoadReason) => Load;
  /** The number of entries that `next` adds. */
  pageSize: number;
  loadPage: (page: PageRequest) => Load;
};

/**
 * Loads a list with `useLoads`. Each call of `next` loads older entries, one page after the other. After a failure the
 * list calls it again when the user scrolls on.
 */
export function usePagedLoads({ key, isLoading, page, getReach, reload, pageSize, loadPage }: List) {
  const { isRefreshing, refresh, retry, track } = useLoads(reload, { key });
  const isLastPage = isLast(page);
  const repeatIfAborted = useAbortedPage(next, () => key, isLoading);

  async function next() {
    if (!key || isLoading || isLastPage) return;
    repeatIfAborted(await loadFurther(getReach, pageSize, (older) => track(loadPage(older))));
  }

  return { isRefreshing, isLastPage, refresh, retry, next };
}
