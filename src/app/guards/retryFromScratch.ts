import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { restartApp } from '@/platform/restart';

/** Removes all cached and stored answers and restarts the app. */
export async function retryFromScratch() {
  await clearQueryCache();
  await restartApp();
}
