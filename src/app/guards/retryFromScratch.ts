import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { restartApp } from '@/platform/restart';

/** Forgets every answer, also the stored ones, then starts the app anew. */
export async function retryFromScratch() {
  await clearQueryCache();
  await restartApp();
}
