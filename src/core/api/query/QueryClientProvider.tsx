import { QueryClientProvider as Provider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { areQueriesRestored, restoreQueries } from './persistedQueries';
import { QUERY_CLIENT } from './queryClient';

/** Draws nothing until stored results are back in the cache. The splash screen still covers the app. */
export function QueryClientProvider({ children }: { children: ReactNode }) {
  const [isRestored, setIsRestored] = useState(areQueriesRestored);

  useEffect(() => {
    void restoreQueries().then(() => setIsRestored(true));
  }, []);

  return <Provider client={QUERY_CLIENT}>{isRestored && children}</Provider>;
}
