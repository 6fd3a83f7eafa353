/*
 * Declares queries that load a list page by page and keep it as one cache entry for each workspace
 * and set of parameters. The hook turns a page number into request parameters, sends the request
 * and reads the numbers of the neighbouring pages from the answer. The cache functions use the
 * same key as the hook, so they work on the whole list of pages and not on a single answer.
 */
import { type InfiniteData, type UseInfiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import type { PagedResponse } from '@/model/page';
import type { ApiClient } from './ApiClient';
import { createCacheOperations } from './cacheOperations';
import { type RequestLine, type Params as RequestParams, request } from './request';

const FIRST_PAGE = 0;

/**
 * Leaves out the options that the hook sets itself, so that no caller can replace the key or the
 * way pages are found.
 */
export type InfiniteQueryOptions<Answer> = Omit<
  UseInfiniteQueryOptions<Answer, Error, InfiniteData<Answer, number>, readonly unknown[], number>,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'getPreviousPageParam'
>;

type CustomInfiniteQuery<Answer, Params, PageParams> = {
  key: string;
  createParams: (page: number, params: Params) => PageParams;
  fetchFn: (apiClient: ApiClient, params: PageParams) => Promise<Answer>;
  /**
   * Null or undefined means that there is no further page, which ends the loading in this
   * direction.
   */
  getNextPageParams: (last: Answer) => number | null | undefined;
  getPreviousPageParams: (first: Answer) => number | null | undefined;
};

/** Declares a query whose result is loaded page by page. */
function customInfiniteQueryHookGenerator<Answer, Params extends object = RequestParams, PageParams = RequestParams>({
  key,
  createParams,
  fetchFn,
  getNextPageParams,
  getPreviousPageParams,
}: CustomInfiniteQuery<Answer, Params, PageParams>) {
  // The cached value holds `pages` and `pageParams`. An updater given to these functions has to
  // return both, with equal lengths.
  const operations = createCacheOperations<InfiniteData<Answer, number>, Params>(key);
  return {
    ...operations,
    fetchFn,
    useInfiniteQuery: (
      apiClient: ApiClient,
      params: Params = {} as Params,
      options: InfiniteQueryOptions<Answer> = {},
    ) =>
      useInfiniteQuery({
        ...options,
        queryKey: operations.createCacheKey(apiClient.workspaceId, params),
        // The page number is not part of the key, since all pages share one entry. A reload
        // therefore asks for the loaded pages again, one after the other.
        queryFn: ({ pageParam }) => fetchFn(apiClient, createParams(pageParam, params)),
        initialPageParam: FIRST_PAGE,
        getNextPageParam: getNextPageParams,
        getPreviousPageParam: getPreviousPageParams,
      }),
  };
}

/** On the first and last page the platform may name the current page as its own neighbour. */
const getNeighbour = (side: 'next' | 'previous') => (answer: PagedResponse<unknown>) =>
  answer.page[side] === answer.page.current ? null : answer.page[side];

/** Declares a paged endpoint by its request line. */
export const smartInfiniteQueryHookGenerator = <Item, Params extends RequestParams = RequestParams>({
  endpoint,
  createParams,
}: {
  endpoint: RequestLine;
  /**
   * With `(page, params) => ({ ...params, page })`, the first request ends in `?page=0` and the
   * next in `?page=1`.
   */
  createParams: (page: number, params: Params) => RequestParams;
}) =>
  customInfiniteQueryHookGenerator<PagedResponse<Item>, Params>({
    key: endpoint,
    createParams,
    fetchFn: (apiClient, params) => request(apiClient, endpoint, params).send<PagedResponse<Item>>(),
    getNextPageParams: getNeighbour('next'),
    getPreviousPageParams: getNeighbour('previous'),
  });
