import type { RootState } from '@/core/store/store';
import { getUnreadChats } from '@/core/unread/selectors';
import type { UnreadChatEntry } from '@/model/teamChat';

/** The number of unread messages in all direct chats, groups and threads, or in those of one type. */
const countUnread = (state: RootState, type?: UnreadChatEntry['type']) =>
  getUnreadChats(state).reduce((sum, one) => sum + (type && one.type !== type ? 0 : one.unreadMessageCount), 0);

/** The unread count on the tab. */
export const getTeamchatUnreadCount = (state: RootState) => countUnread(state);
/** Includes archived chats, because the list of direct chats shows them too. */
export const getTotalDirectsUnreadCount = (state: RootState) => countUnread(state, 'DIRECT');
export const getTotalThreadsUnreadCount = (state: RootState) => countUnread(state, 'THREAD');
