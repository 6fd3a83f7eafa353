import { useApiClient } from '@/core/api/query/ApiClientContext';
import { Routes } from '@/core/navigation/tabs';
import type { TabRoute } from '@/core/navigation/types';
import { STORE_COUNTRY, useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { getTotalUnreadChatsCount } from '@/core/session/unreadLists';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { type RootState, useAppSelector } from '@/core/store/store';
import { getInboxConversations } from '@/features/inbox/state/selectFilteredConversations';
import { useUnreadEntitiesContext } from '../workspaces/UnreadEntitiesContext';

const OUT_OF_SIGHT: string[] = ['SPAM', 'ARCHIVED'];

const getUnreadConversationsCount = (state: RootState) =>
  getInboxConversations(state).filter(
    ({ status = '', unreadCount = 0 }) => unreadCount > 0 && !OUT_OF_SIGHT.includes(status),
  ).length;

/** What waits in each tab: nothing while the value is 0. */
export function useTabBarCounters(): Partial<Record<TabRoute, number | string>> {
  const { workspaceId = '' } = useWorkspaceContext();
  const unread = useUnreadEntitiesContext().getUnreadEntitiesByWorkspaceId(workspaceId);
  const { data: version } = useLatestAppVersionInformation(
    useApiClient(),
    { country: STORE_COUNTRY },
    { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY, retry: 3 },
  );
  const conversations = useAppSelector(getUnreadConversationsCount);
  return {
    [Routes.Inbox]: conversations > 9 ? '9+' : conversations,
    [Routes.Teamchat]: getTotalUnreadChatsCount(unread?.teamchat ?? []),
    [Routes.Profile]: version?.needsUpdate ? '1' : 0,
  };
}
