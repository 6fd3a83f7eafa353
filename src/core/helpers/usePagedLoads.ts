import type { Page } from '@/model/page';
import { isLastPage as isLast } from '@/model/paging';
import { type Load, type LoadReason, useLoads } from './useLoads';

type List = {
  /** The key for `useLoads`. Nothing is loaded while it is empty. */
  key: string;
  /** The list's state in the store. */
  isLoading: boolean;
  page: Page;
  reload: (reason: LoadReason) => Load;
  loadPage: (page: number) => Load;
};

/** Loads a list with `useLoads`. Each call of `next` loads an older page, one after the other. */
export function usePagedLoads({ key, isLoading, page, reload, loadPage }: List) {
  const { isRefreshing, refresh, retry, track } = useLoads(reload, { key });
  const isLastPage = isLast(page);
  const next = () => {
    if (key && !isLoading && !isLastPage) void track(loadPage(page.next || 1));
  };
  return { isRefreshing, isLastPage, refresh, retry, next };
}
