/*
 * Creates one HTTP client for each base address of the platform and gathers them in `instances`,
 * the list to which `InterceptorsGuard` attaches the platform's credentials. A new client has to
 * join that list as well.
 */
import { type Settings, settings } from '@/platform/settings';
import { createHttpClient, type HttpClient } from './createHttpClient';
import { withCache } from './responseCache';

/** Reads the setting for every request, because tests set their platform's address after this file has loaded. */
export function createClientFor(setting: keyof Settings, suffix = ''): HttpClient {
  const client = createHttpClient();
  // The property stays enumerable because axios copies the enumerable defaults into each request's
  // configuration; otherwise `baseURL` would be lost there. Slashes at the end are cut before the
  // suffix is added: `/api//` with `/v6` gives `/api/v6`.
  Object.defineProperty(client.defaults, 'baseURL', {
    get: () => settings[setting].replace(/\/+$/, '') + suffix,
    enumerable: true,
  });
  return client;
}

export const httpClient = withCache(createClientFor('API_URL'));
export const v2tHttpClient = withCache(createClientFor('V2API_URL'));
export const v3HttpClient = withCache(createClientFor('V3API_URL'));
export const v4HttpClient = withCache(createClientFor('V4API_URL'));
export const v5HttpClient = withCache(createClientFor('V5API_URL'));
export const v6HttpClient = withCache(createClientFor('RAW_API_URL', '/v6'));
export const v9HttpClient = withCache(createClientFor('V9API_URL'));
export const teamchatHttpClient = withCache(createClientFor('TC_API_URL'));
export const teamchatV2HttpClient = withCache(createClientFor('TC_V2_API_URL'));
/** Fetches the search token. Searches themselves go through `typesenseHttpClient`. */
export const searchHttpClient = createClientFor('V2_SEARCH_URL');

export const instances: HttpClient[] = [
  httpClient,
  v2tHttpClient,
  v3HttpClient,
  v4HttpClient,
  v5HttpClient,
  v6HttpClient,
  v9HttpClient,
  teamchatHttpClient,
  teamchatV2HttpClient,
  searchHttpClient,
];
