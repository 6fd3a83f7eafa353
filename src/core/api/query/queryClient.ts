import { onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { addNetworkListener } from '@/platform/network';
import { getKeyWorkspace } from './queryKeys';

declare module '@tanstack/react-query' {
  interface Register {
    /** `persist`: the result is stored on the device and is there again after a restart. */
    queryMeta: { persist?: boolean };
  }
}

export const QUERY_CLIENT = new QueryClient();

// An unknown state of the network counts as connected. Otherwise queries could wait
// forever for a message that the connection is back.
onlineManager.setEventListener((setOnline) =>
  addNetworkListener(({ isConnected }) => setOnline(isConnected !== false)),
);

const belongsToWorkspace = (query: Query) => getKeyWorkspace(query.queryKey) !== null;

/**
 * Removes the results that belong to a workspace. The user's own results stay, above all the list of workspaces, from
 * which the new workspace is chosen. Results that a mounted component still uses stay too: it would go on watching a
 * removed entry, which is never updated again.
 */
export function clearWorkspaceData() {
  QUERY_CLIENT.removeQueries({ predicate: belongsToWorkspace, type: 'inactive' });
}
