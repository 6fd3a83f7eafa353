import { useApiClient } from '@/core/api/query/ApiClientContext';
import { Routes } from '@/core/navigation/tabs';
import type { TabRoute } from '@/core/navigation/types';
import { STORE_COUNTRY, useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { type RootState, useAppSelector } from '@/core/store/store';
import { getUnreadConversations } from '@/core/unread/selectors';
import { getUnreadCount } from '@/features/inbox/logic/unreadCounters';
import { getTeamchatUnreadCount } from '@/features/teamchat/state/getTeamchatUnreadCount';

const getUnreadConversationsCount = (state: RootState) => getUnreadCount(getUnreadConversations(state));

/** What waits in each tab: nothing while the value is 0. */
export function useTabBarCounters(): Partial<Record<TabRoute, number | string>> {
  const { data: version } = useLatestAppVersionInformation(
    useApiClient(),
    { country: STORE_COUNTRY },
    { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY, retry: 3 },
  );
  const conversations = useAppSelector(getUnreadConversationsCount);
  return {
    [Routes.Inbox]: conversations > 9 ? '9+' : conversations,
    [Routes.Teamchat]: useAppSelector(getTeamchatUnreadCount),
    [Routes.Profile]: version?.needsUpdate ? '1' : 0,
  };
}
