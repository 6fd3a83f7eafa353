/*
 * Gives screens the app's version in the store of one fixed country; with infinite stale and cache
 * times, a loaded answer stays fresh and is kept while unused.
 */
import { customQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION } from '@/core/api/query/queryKeys';
import { fetchStoreVersion, type StoreVersion } from '@/platform/storeVersion';

const STORE_COUNTRY = 'DE';

export const { useQuery: useLatestAppVersionInformation } = customQueryHookGenerator<StoreVersion>({
  key: CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION,
  fetchFn: () => fetchStoreVersion(STORE_COUNTRY),
  defaultQueryOptions: { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY },
});
