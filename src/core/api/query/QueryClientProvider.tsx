import { QueryClientProvider as Provider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { areQueriesRestored, restoreQueries } from './persistedQueries';
import { QUERY_CLIENT } from './queryClient';

/** Holds the app back until stored results are in place; the splash screen still covers it. */
export function QueryClientProvider({ children }: { children: ReactNode }) {
  const [isRestored, setIsRestored] = useState(areQueriesRestored);

  useEffect(() => {
    void restoreQueries().then(() => setIsRestored(true));
  }, []);

  return <Provider client={QUERY_CLIENT}>{isRestored && children}</Provider>;
}
