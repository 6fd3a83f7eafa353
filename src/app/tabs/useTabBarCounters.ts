import { useApiClient } from '@/core/api/query/ApiClientContext';
import { Routes } from '@/core/navigation/tabs';
import type { TabRoute } from '@/core/navigation/types';
import { STORE_COUNTRY, useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { getTotalUnreadChatsCount } from '@/core/session/unreadLists';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { useUnreadEntitiesContext } from '../workspaces/UnreadEntitiesContext';

const OUT_OF_SIGHT = ['SPAM', 'ARCHIVED'];

/** What waits in each tab: nothing while the value is 0. */
export function useTabBarCounters(): Partial<Record<TabRoute, number | string>> {
  const { workspaceId = '' } = useWorkspaceContext();
  const unread = useUnreadEntitiesContext().getUnreadEntitiesByWorkspaceId(workspaceId);
  const { data: version } = useLatestAppVersionInformation(
    useApiClient(),
    { country: STORE_COUNTRY },
    { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY, retry: 3 },
  );
  const conversations = unread?.unifiedInbox.filter(
    ({ status, unreadCount }) => unreadCount > 0 && !OUT_OF_SIGHT.includes(status),
  ).length;
  return {
    [Routes.Inbox]: conversations && conversations > 9 ? '9+' : (conversations ?? 0),
    [Routes.Teamchat]: getTotalUnreadChatsCount(unread?.teamchat ?? []),
    [Routes.Profile]: version?.needsUpdate ? '1' : 0,
  };
}
