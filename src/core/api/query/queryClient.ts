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
 * Drops what any workspace has answered. What belongs to the person stays, above all the list of workspaces, by which
 * the new one is chosen. Queries in use are emptied and asked again, not removed: their watchers stand above the
 * workspace, are not drawn again by its change and would keep watching entries that nobody writes to any more.
 */
export function clearWorkspaceData() {
  void QUERY_CLIENT.resetQueries({ predicate: belongsToWorkspace });
}
