import { useApiClient, useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useUserWorkspacesList } from './workspaceQueries';

/**
 * The user's workspaces. The list with which the app starts may have been stored on the device long ago. It is shown
 * until the list has loaded anew, with the client of the active workspace.
 */
export function useWorkspaces() {
  const { data: known } = useUserWorkspacesList(useApiClient());
  const { data: workspaces = known, refetch } = useUserWorkspacesList(useWorkspaceApiClient());
  return { workspaces, refetch };
}
