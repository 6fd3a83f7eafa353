import { useApiClient, useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useUserWorkspacesList } from './workspaceQueries';

/** The user's workspaces. Until they have loaded in the active workspace, returns those from the app's start. */
export function useWorkspaces() {
  const { data: known } = useUserWorkspacesList(useApiClient());
  const { data: workspaces = known, refetch } = useUserWorkspacesList(useWorkspaceApiClient());
  return { workspaces, refetch };
}
