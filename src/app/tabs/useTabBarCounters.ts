import { useApiClient } from '@/core/api/query/ApiClientContext';
import { Routes } from '@/core/navigation/tabs';
import type { TabRoute } from '@/core/navigation/types';
import { useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { type RootState, useAppSelector } from '@/core/store/store';
import { getUnreadConversations } from '@/core/unread/selectors';
import { getUnreadCount } from '@/features/inbox/logic/unreadCounters';
import { getTeamchatUnreadCount } from '@/features/teamchat/state/getTeamchatUnreadCount';

/** "9+" for all larger numbers, so that the tabs do not render again with every further message. */
function getUnreadConversationsMark(state: RootState) {
  const count = getUnreadCount(getUnreadConversations(state));
  return count > 9 ? '9+' : count;
}

/** The number of new things in each tab. 0 shows nothing. */
export function useTabBarCounters(): Partial<Record<TabRoute, number | string>> {
  const { data: version } = useLatestAppVersionInformation(useApiClient());
  return {
    [Routes.Inbox]: useAppSelector(getUnreadConversationsMark),
    [Routes.Teamchat]: useAppSelector(getTeamchatUnreadCount),
    [Routes.Profile]: version?.needsUpdate ? '1' : 0,
  };
}
