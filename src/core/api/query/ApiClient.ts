import type { QueryClient } from '@tanstack/react-query';
import { Auth } from '@/core/session/Auth';
import { getHeaders, VERSION_HEADERS, WORKSPACE_HEADER } from '../headers';
import { clearWorkspaceData, QUERY_CLIENT } from './queryClient';

/** What every endpoint-keyed call takes first. */
export type ApiClient = {
  baseUrl: string;
  getHeaders: () => Promise<Record<string, string>>;
  queryClient: QueryClient;
  /** Only on a client scoped to a workspace; part of every cache key made through it. */
  workspaceId?: string;
  /** Drops what workspaces have answered; part of a change of the active workspace. */
  clearAllData: () => void;
};

/** Asked for at every call: a token kept from the sign-in would outlive itself. */
async function getPersonHeaders() {
  const credentials = (await Auth.hasValidCredentials()) ? await Auth.getCredentials(false) : undefined;
  return credentials ? getHeaders(credentials.idToken) : { ...VERSION_HEADERS };
}

/** The signed-in person's client, without a workspace. */
export const createApiClient = (baseUrl: string): ApiClient => ({
  baseUrl,
  getHeaders: getPersonHeaders,
  queryClient: QUERY_CLIENT,
  clearAllData: clearWorkspaceData,
});

export const getWorkspaceScopedApiClient = (apiClient: ApiClient, workspaceId: string): ApiClient => ({
  ...apiClient,
  workspaceId,
  getHeaders: async () => ({ ...(await apiClient.getHeaders()), [WORKSPACE_HEADER]: workspaceId }),
});
