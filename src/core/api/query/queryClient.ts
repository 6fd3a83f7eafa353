import { onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { addNetworkListener } from '@/platform/network';
import { isFinal, isTimeout } from '../errors';
import { getKeyWorkspace } from './queryKeys';

declare module '@tanstack/react-query' {
  interface Register {
    /** `persist`: the result is stored on the device and is there again after a restart. */
    queryMeta: { persist?: boolean };
  }
}

const MOST_REPEATS = 3;

/**
 * Not after a time-out: the user has waited long enough, and would otherwise see a loading indicator for two minutes. A
 * refusal would only come again.
 */
const mayRepeat = (failures: number, failure: unknown) =>
  failures < MOST_REPEATS && !isTimeout(failure) && !isFinal(failure);

/**
 * Without a `staleTime`, a result counts as outdated at once. It is shown, and loads again whenever a screen with the query
 * opens, the app returns to the foreground or the network is back.
 */
export const QUERY_CLIENT = new QueryClient({ defaultOptions: { queries: { retry: mayRepeat } } });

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
