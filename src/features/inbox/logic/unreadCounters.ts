import type { UnreadConversation } from '@/model/conversation';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from './listSettings';

/** Leaves out spam and trash: nobody has to answer those. */
const getWaiting = (list: readonly UnreadConversation[]) =>
  list.filter(({ status }) => !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status));
const getUnread = (list: readonly UnreadConversation[]) =>
  getWaiting(list).filter(({ unreadCount }) => unreadCount > 0);

/** How many conversations have unread messages. */
export const getUnreadCount = (list: readonly UnreadConversation[]) => getUnread(list).length;

/** The number of unread messages by inbox id. */
export type InboxCounters = Partial<Record<string, number>>;

/** The counts in the drawer: unread conversations for the views, unread messages for the inboxes. */
export function toDrawerCounters(list: readonly UnreadConversation[], ownId?: string) {
  const unread = getUnread(list);
  /** 0 until the signed-in user is known. */
  const countByAssignment = (test: (assignedUserIds: string[]) => boolean) =>
    ownId ? unread.filter(({ assignedUserIds }) => test(assignedUserIds)).length : 0;

  const hashedCounters: InboxCounters = {};
  for (const { inboxId, unreadCount } of getWaiting(list))
    hashedCounters[inboxId] = (hashedCounters[inboxId] ?? 0) + unreadCount;
  return {
    unreadCount: unread.length,
    assignedCount: countByAssignment((ids) => ids.includes(ownId ?? '')),
    notAssignedCount: countByAssignment((ids) => ids.length === 0),
    highlightedUnreadCount: unread.filter(({ highlighted }) => highlighted).length,
    hashedCounters,
  };
}
