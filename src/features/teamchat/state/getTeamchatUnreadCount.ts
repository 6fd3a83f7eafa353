import type { RootState } from '@/core/store/store';

/** The unread count on the tab. The tabs can render before the code of the team chat has loaded; it is 0 then. */
export const getTeamchatUnreadCount = ({ v2teamchat }: RootState) => v2teamchat.search.unreadCount;
