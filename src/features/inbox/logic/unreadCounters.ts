import type { ConversationStatusValue, UnreadConversation } from '@/model/conversation';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from './listSettings';

type Counted = { status?: ConversationStatusValue; unreadCount?: number; highlighted?: boolean };

/** Leaves out spam and trash: nobody has to answer those. */
const getWaiting = <One extends Counted>(list: readonly One[] = []) =>
  list.filter(({ status }) => !(status && NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status)));
const getUnread = <One extends Counted>(list?: readonly One[]) =>
  getWaiting(list).filter(({ unreadCount = 0 }) => unreadCount > 0);

/** How many conversations have unread messages. */
export const getUnreadCount = (list?: readonly Counted[]) => getUnread(list).length;
const getHighlightedUnreadCount = (list?: readonly Counted[]) =>
  getUnread(list).filter(({ highlighted }) => highlighted).length;

export type InboxCounters = Record<string, { name: string; unreadCount: number } | undefined>;

/** The counts in the drawer: unread conversations for the views, unread messages for the inboxes. */
export function toDrawerCounters(list: readonly UnreadConversation[], ownId?: string) {
  const unread = getUnread(list);
  const countOwn = (test: (assignedUserIds: string[]) => boolean) =>
    ownId ? unread.filter(({ assignedUserIds }) => test(assignedUserIds)).length : 0;

  const hashedCounters: InboxCounters = {};
  for (const { inboxId, unreadCount } of getWaiting(list))
    hashedCounters[inboxId] = { name: inboxId, unreadCount: (hashedCounters[inboxId]?.unreadCount ?? 0) + unreadCount };
  return {
    unreadCount: unread.length,
    unseenCount: unread.length,
    assignedCount: countOwn((ids) => ids.includes(ownId ?? '')),
    notAssignedCount: countOwn((ids) => ids.length === 0),
    highlightedUnreadCount: getHighlightedUnreadCount(list),
    hashedCounters,
  };
}
