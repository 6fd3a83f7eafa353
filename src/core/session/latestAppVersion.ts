import { customQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION } from '@/core/api/query/queryKeys';
import { fetchStoreVersion, type StoreVersion } from '@/platform/storeVersion';

export const STORE_COUNTRY = 'DE';

export const { useQuery: useLatestAppVersionInformation } = customQueryHookGenerator<
  StoreVersion,
  { country?: string }
>({
  key: CUSTOM_QUERY_KEY_LATEST_APP_VERSION_INFORMATION,
  fetchFn: (_client, { country = STORE_COUNTRY }) => fetchStoreVersion(country),
});
