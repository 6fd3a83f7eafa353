/*
 * Hands the API client down the component tree through two contexts, one for the user and one for
 * the chosen workspace. Both hooks share one check, so a component gets a client or an error,
 * never null.
 */
import { createContext, use } from 'react';
import type { ApiClient } from './ApiClient';

export const ApiClientContext = createContext<ApiClient | null>(null);
export const WorkspaceApiClientContext = createContext<ApiClient | null>(null);

function useClient(context: typeof ApiClientContext) {
  const client = use(context);
  // Also reached below a mounted workspace provider while no workspace is known, because that
  // provider then passes null.
  if (!client) throw new Error('No API client: a provider is missing above');
  return client;
}

/** The client of the signed-in user, without a workspace. */
export const useApiClient = () => useClient(ApiClientContext);

export const useWorkspaceApiClient = () => useClient(WorkspaceApiClientContext);
