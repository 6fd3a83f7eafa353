import type { Page } from '@/model/page';
import { isLastPage, type PageRequest } from '@/model/paging';
import { type Load, type LoadReason, useLoads } from './useLoads';
import { type NextPages, useNextPages } from './useNextPages';

type List = Omit<NextPages, 'loadPage'> & {
  /** The key for `useLoads`. Nothing is loaded while it is empty. */
  key: string;
  /** The page information of the list in the store. */
  page: Page;
  reload: (reason: LoadReason) => Load;
  loadPage: (page: PageRequest) => Load;
};

/** Loads a list with `useLoads`, and older entries with each call of `next`. */
export function usePagedLoads({ key, page, reload, loadPage, ...pages }: List) {
  const { isRefreshing, refresh, retry, track } = useLoads(reload, { key });
  const { next } = useNextPages({ ...pages, loadPage: (older) => track(loadPage(older)) });
  return {
    isRefreshing,
    isLastPage: isLastPage(page),
    refresh,
    retry,
    next: async () => (key ? next() : undefined),
  };
}
