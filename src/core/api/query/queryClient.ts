import { onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { addNetworkListener } from '@/platform/network';
import { getKeyWorkspace } from './queryKeys';

declare module '@tanstack/react-query' {
  interface Register {
    /** `persist`: the result outlives the process. */
    queryMeta: { persist?: boolean };
  }
}

/** The one query client of the process. */
export const QUERY_CLIENT = new QueryClient();

// Unknown counts as connected, or queries would wait for a monitor that has nothing to tell.
onlineManager.setEventListener((setOnline) =>
  addNetworkListener(({ isConnected }) => setOnline(isConnected !== false)),
);

const belongsToWorkspace = (query: Query) => getKeyWorkspace(query.queryKey) !== null;

/**
 * Drops what the screens of a workspace have asked for. What belongs to the person stays, above all the list of
 * workspaces, by which the new one is chosen. So does what is still in use: its watchers stand above the workspace, as the
 * unread marks of all workspaces do, and would keep watching entries that nobody writes to any more.
 */
export function clearWorkspaceData() {
  QUERY_CLIENT.removeQueries({ predicate: belongsToWorkspace, type: 'inactive' });
}
