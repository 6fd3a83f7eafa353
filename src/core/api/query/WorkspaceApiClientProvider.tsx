/*
 * Derives the client of the current workspace from the user's client, so it has to be mounted
 * below `ApiClientProvider`.
 */
import type { ReactNode } from 'react';
import { useWorkspaceContext } from '../../session/WorkspaceContext';
import { getWorkspaceScopedApiClient } from './ApiClient';
import { useApiClient, WorkspaceApiClientContext } from './ApiClientContext';

export function WorkspaceApiClientProvider({ children }: { children: ReactNode }) {
  const apiClient = useApiClient();
  const { workspaceId } = useWorkspaceContext();
  // Null while no workspace is known. `useWorkspaceApiClient` throws on null, so components that
  // call it must not be rendered before then.
  const scoped = workspaceId === undefined ? null : getWorkspaceScopedApiClient(apiClient, workspaceId);
  return <WorkspaceApiClientContext value={scoped}>{children}</WorkspaceApiClientContext>;
}
