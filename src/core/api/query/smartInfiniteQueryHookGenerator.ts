import { type InfiniteData, type UseInfiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import type { PagedResponse } from '@/model/page';
import type { ApiClient } from './ApiClient';
import { createCacheOperations } from './cacheOperations';
import { type RequestLine, type Params as RequestParams, request } from './request';

const FIRST_PAGE = 0;

type InfiniteQueryOptions<Answer> = Omit<
  UseInfiniteQueryOptions<Answer, Error, InfiniteData<Answer, number>, readonly unknown[], number>,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam' | 'getPreviousPageParam'
>;

type SmartInfiniteQuery<Params> = {
  endpoint: RequestLine;
  /** Returns the parameters of the request for a page. */
  createParams: (page: number, params: Params) => RequestParams;
};

/** On the first and last page the platform may name the current page as its own neighbour. */
const getNeighbour = (side: 'next' | 'previous') => (answer: PagedResponse<unknown>) =>
  answer.page[side] === answer.page.current ? null : answer.page[side];

/** Declares a query by its request line whose result is loaded page by page. */
export function smartInfiniteQueryHookGenerator<Item, Params extends RequestParams = RequestParams>({
  endpoint,
  createParams,
}: SmartInfiniteQuery<Params>) {
  type Answer = PagedResponse<Item>;
  const operations = createCacheOperations<InfiniteData<Answer, number>, Params>(endpoint);
  return {
    ...operations,
    useInfiniteQuery: (
      apiClient: ApiClient,
      params: Params = {} as Params,
      options: InfiniteQueryOptions<Answer> = {},
    ) =>
      useInfiniteQuery({
        ...options,
        queryKey: operations.createCacheKey(apiClient.workspaceId, params),
        queryFn: ({ pageParam }) => request(apiClient, endpoint, createParams(pageParam, params)).send<Answer>(),
        initialPageParam: FIRST_PAGE,
        getNextPageParam: getNeighbour('next'),
        getPreviousPageParam: getNeighbour('previous'),
      }),
  };
}
