import type { SearchAnswer, TypesenseSearchRequest } from '@/model/search';
import { createClientFor } from '../clients';
import type { HttpAnswer, HttpClient, RequestOptions } from '../createHttpClient';
import { withCache } from '../responseCache';

/** The search service needs its own token, see `searchFamily`. */
const typesenseHttpClient = withCache(createClientFor('SEARCH_CLUSTER'));

export const instances: HttpClient[] = [typesenseHttpClient];

type SearchBody = { searches: TypesenseSearchRequest[] };

/** Searches all collections of a scope with one request. */
export const search = (
  body: SearchBody,
  options?: Pick<RequestOptions, 'signal' | 'threshold'>,
): Promise<HttpAnswer<SearchAnswer>> =>
  typesenseHttpClient.request({
    ...options,
    method: 'POST',
    url: '/multi_search',
    data: body,
    isReadOnly: true,
    cache: { ttl: 5000 },
  });
