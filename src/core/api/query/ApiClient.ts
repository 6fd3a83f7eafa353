import type { QueryClient } from '@tanstack/react-query';
import { Auth } from '@/core/session/Auth';
import { platformFamily } from '../credentialFamilies';
import { VERSION_HEADERS, WORKSPACE_HEADER } from '../headers';
import { clearWorkspaceData, QUERY_CLIENT } from './queryClient';

/** What `request` and the query hooks need: the platform's address and the headers of the signed-in user. */
export type ApiClient = {
  baseUrl: string;
  getHeaders: () => Promise<Record<string, string>>;
  queryClient: QueryClient;
  /** Set only on the client of one workspace. It is part of every cache key made with that client. */
  workspaceId?: string;
  /** Removes the cached results of workspaces. Called when the active workspace changes. */
  clearAllData: () => void;
};

/** Read the credentials for every request: a token stored here at sign-in would expire. */
const getPersonHeaders = async () => ({
  ...((await Auth.hasValidCredentials()) && (await platformFamily.getHeaders())),
  ...VERSION_HEADERS,
});

/** The client of the signed-in user, without a workspace. */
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
