import type { SearchAnswer, TypesenseSearchRequest } from '@/model/search';
import { createClientFor } from '../clients';
import type { HttpAnswer, HttpClient, RequestOptions } from '../createHttpClient';
import { withCache } from '../responseCache';

/** The search service takes a token of its own, see `searchFamily`. */
export const typesenseHttpClient = withCache(createClientFor('SEARCH_CLUSTER'));

export const instances: HttpClient[] = [typesenseHttpClient];

type SearchBody = { searches: TypesenseSearchRequest[] };

/** One request for all collections of a scope. */
export const search = (body: SearchBody, options?: RequestOptions): Promise<HttpAnswer<SearchAnswer>> =>
  typesenseHttpClient.request({
    ...options,
    method: 'POST',
    url: '/multi_search',
    data: body,
    isRead: true,
    cache: { ttl: 5000 },
  });
