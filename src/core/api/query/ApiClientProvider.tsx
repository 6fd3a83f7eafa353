/*
 * Gives the components below it the user's client, and tells TanStack Query whether the app has
 * the focus.
 */
import { focusManager } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useAppState } from '../../helpers/useAppState';
import { createApiClient } from './ApiClient';
import { ApiClientContext } from './ApiClientContext';

export function ApiClientProvider({ baseUrl, children }: { baseUrl: string; children: ReactNode }) {
  useAppState({
    // Every state but these two takes the focus away. When it comes back, outdated queries in use
    // load again.
    onApplicationWillChangeState: (state) => focusManager.setFocused(state === 'active' || state === 'extension'),
  });
  return <ApiClientContext value={createApiClient(baseUrl)}>{children}</ApiClientContext>;
}
