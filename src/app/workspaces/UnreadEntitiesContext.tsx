/*
 * Loads the unread lists of the person's workspaces and shares them through a context. The
 * provider gets the list of workspaces, waits for `afterSplash`, and then runs two queries per
 * workspace. Their results come as one flat array, which `combine` turns back into a record by
 * workspace id. Consumers read it with `useUnreadEntitiesContext` and can pass an entry to
 * `countUnread`.
 */
import { useQueries } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { type ApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import {
  createUnreadConversationListCacheKey,
  createUnreadListCacheKey,
  fetchUnreadConversationList,
  fetchUnreadList,
  getTotalUnreadChatsCount,
  getTotalUnreadOpenConversationsCountWithoutFilters,
} from '@/core/session/unreadLists';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import type { UnreadConversation } from '@/model/conversation';
import type { UnreadChatEntry } from '@/model/teamChat';
import { afterSplash } from '@/platform/afterSplash';

type UnreadEntities = { teamchat: UnreadChatEntry[]; unifiedInbox: UnreadConversation[] };
export type UnreadEntitiesByWorkspace = Record<string, UnreadEntities>;

export type UnreadEntitiesContextValue = {
  unreadEntities: UnreadEntitiesByWorkspace;
  getUnreadEntitiesByWorkspaceId: (workspaceId: string) => UnreadEntities | undefined;
};

/**
 * Without a provider every lookup gives `undefined`, which `countUnread` turns into 0.
 */
const UnreadEntitiesContext = createContext<UnreadEntitiesContextValue>({
  unreadEntities: {},
  getUnreadEntitiesByWorkspaceId: () => undefined,
});

export const useUnreadEntitiesContext = () => use(UnreadEntitiesContext);

/** What the marks in the lists of workspaces show. */
export const countUnread = (entities?: UnreadEntities) =>
  entities
    ? getTotalUnreadOpenConversationsCountWithoutFilters(entities.unifiedInbox) +
      getTotalUnreadChatsCount(entities.teamchat)
    : 0;

/** Asks every workspace, under the keys that its own screens and live events use and correct. */
function useMultiWorkspaceUnreadEntities(
  client: ApiClient,
  workspaceIds: string[],
  options: { enabled?: boolean } = {},
) {
  // `useQueries` takes a list whose length may change between renders. Single query hooks could
  // not do that, since hooks may not run in a loop.
  return useQueries({
    queries: workspaceIds.flatMap((id) => {
      const scoped = getWorkspaceScopedApiClient(client, id);
      // The chat list must stay first and the conversations second, since `combine` finds them by
      // position.
      return [
        {
          ...options,
          queryKey: createUnreadListCacheKey(id) as readonly unknown[],
          queryFn: (): Promise<unknown[]> => fetchUnreadList(scoped),
        },
        {
          ...options,
          queryKey: createUnreadConversationListCacheKey(id) as readonly unknown[],
          queryFn: (): Promise<unknown[]> => fetchUnreadConversationList(scoped),
        },
      ];
    }),
    // The workspace at `index` owns the results 2 * index and 2 * index + 1, so the second
    // workspace, with index 1, has results 2 and 3. A list without data, because it is still
    // loading or has failed, becomes an empty one.
    combine: (results) => ({
      unreadEntities: Object.fromEntries(
        workspaceIds.map((id, index) => [
          id,
          { teamchat: results[2 * index]?.data ?? [], unifiedInbox: results[2 * index + 1]?.data ?? [] },
        ]),
      ) as UnreadEntitiesByWorkspace,
      isLoading: results.some((result) => result.isLoading),
      isError: results.some((result) => result.isError),
    }),
  });
}

/** Knows what is unread in every workspace of the person, also while none is active. */
export function UnreadEntitiesContextProvider({ children }: PropsWithChildren) {
  const client = useApiClient();
  const { data: workspaces } = useUserWorkspacesList(client);
  const [isCalm, setIsCalm] = useState(false);
  // The first screen comes before the marks of other workspaces.
  useEffect(() => afterSplash(() => setIsCalm(true)), []);
  // Until the workspaces are known there are no ids and so no queries. After that `isCalm` holds
  // the requests back, though data that is already in the cache shows at once.
  const { unreadEntities } = useMultiWorkspaceUnreadEntities(
    client,
    workspaces?.map(({ workspaceId }) => workspaceId) ?? [],
    { enabled: Boolean(workspaces) && isCalm },
  );
  return (
    <UnreadEntitiesContext value={{ unreadEntities, getUnreadEntitiesByWorkspaceId: (id) => unreadEntities[id] }}>
      {children}
    </UnreadEntitiesContext>
  );
}
