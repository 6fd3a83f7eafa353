import type { RootState } from '@/core/store/store';
import { getUnreadChatCount } from '@/core/unread/selectors';
import { isToBeRead } from './itemChanges';
import { timelines } from './timelines';
import type { Place } from './types';
import { getTeamchat } from './v2teamchat';

/**
 * The item with which a chat or a thread is marked as read, if anything in it is unread. It is the newest one, even when
 * it is hidden: a shared message whose conversation was deleted is not shown, but still counts as unread.
 */
export function getItemToRead(state: RootState, { chatId, threadId }: Place): string | undefined {
  const { chats, thread } = getTeamchat(state);
  const timeline = threadId ? thread[threadId] : chats[chatId];
  if (!timeline?.part) return;
  const items = timelines.getUnbroken(timeline);
  const isUnread = getUnreadChatCount(state, threadId ?? chatId) > 0 || items.some(isToBeRead);
  return isUnread ? items[0]?.id : undefined;
}
