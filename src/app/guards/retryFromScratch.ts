import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { restartApp } from '@/platform/restart';

/** Forgets every answer, then starts the app anew. */
export function retryFromScratch() {
  QUERY_CLIENT.clear();
  void restartApp();
}
