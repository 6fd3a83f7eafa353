import type { RootState } from '@/core/store/store';

/** What the tab counts. The tabs stand before the team chat's part of the store is fetched: nothing is unread then. */
export const getTeamchatUnreadCount = ({ v2teamchat }: RootState) => v2teamchat.search.unreadCount;
