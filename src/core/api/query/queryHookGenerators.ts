import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { NoAnswerError, withLimit } from '@/platform/withLimit';
import { getError } from '../errors';
import type { ApiClient } from './ApiClient';
import { createCacheOperations } from './cacheOperations';
import { type RequestLine, type Params as RequestParams, request } from './request';

type QueryOptions<Result> = Omit<UseQueryOptions<Result>, 'queryKey' | 'queryFn'>;
/** Returns options and parameters, or `{ enabled: false }` while the parameters are not known yet. */
type QuerySupplier<Result, Params> = () => (QueryOptions<Result> & { params: Params }) | { enabled: false };

type CustomQuery<Result, Params> = {
  key: string;
  fetchFn: (apiClient: ApiClient, params: Params) => Promise<Result>;
  defaultQueryOptions?: QueryOptions<Result>;
};

/** Declares a query whose result is whatever `fetchFn` resolves to. Call it once, when the module loads. */
export function customQueryHookGenerator<Result, Params extends object = RequestParams>({
  key,
  fetchFn,
  defaultQueryOptions,
}: CustomQuery<Result, Params>) {
  const operations = createCacheOperations<Result, Params>(key);
  const fetchOnce = (apiClient: ApiClient, params: Params = {} as Params) => fetchFn(apiClient, params);

  return {
    ...operations,
    /** Performs the request once, outside the cache. */
    fetchFn: fetchOnce,

    useQuery(apiClient: ApiClient, given?: Params | QuerySupplier<Result, Params>, options?: QueryOptions<Result>) {
      const { params, ...supplied } =
        typeof given === 'function' ? { params: undefined, ...given() } : { params: given, ...options };
      return useQuery<Result>({
        ...defaultQueryOptions,
        queryKey: operations.createCacheKey(apiClient.workspaceId, params),
        queryFn: () => fetchOnce(apiClient, params),
        ...supplied,
      });
    },
  };
}

type SmartQuery<Answer, Result> = {
  endpoint: RequestLine;
  defaultQueryOptions?: QueryOptions<Result>;
  /** The query fails after this many milliseconds. A later answer still becomes its result if it has none by then. */
  limit?: number;
} & ([Answer] extends [Result]
  ? { transform?: (answer: Answer) => Result }
  : { transform: (answer: Answer) => Result });

/**
 * Declares a query by its request line: `smartQueryHookGenerator<CurrentUser>({ endpoint: 'GET /v1/users/me' })`.
 * With `transform`, name the answer's type, the parameters' and the result's.
 */
export function smartQueryHookGenerator<Answer, Params extends RequestParams = RequestParams, Result = Answer>({
  endpoint,
  defaultQueryOptions,
  limit,
  transform,
}: SmartQuery<Answer, Result>) {
  async function ask(apiClient: ApiClient, params: Params) {
    // Only `transform` can make a result of an empty answer.
    const answer = await request(apiClient, endpoint, params).send<Answer>({ mayBeEmpty: Boolean(transform) });
    // `SmartQuery` requires `transform` if the answer's type is not that of the result.
    return transform ? transform(answer) : (answer as unknown as Result);
  }

  const query = customQueryHookGenerator<Result, Params>({
    key: endpoint,
    defaultQueryOptions,
    async fetchFn(apiClient, params) {
      const result = ask(apiClient, params);
      if (limit === undefined) return result;
      return withLimit(limit, () => result).catch((failure) => {
        if (failure instanceof NoAnswerError)
          result.then(
            (late) => query.setQueryData(apiClient, params, (current) => (current === undefined ? late : undefined)),
            () => {
              // The query has failed already.
            },
          );
        throw getError(failure);
      });
    },
  });
  return query;
}
