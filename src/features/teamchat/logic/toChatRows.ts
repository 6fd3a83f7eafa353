import { getDay } from '@/features/timeline/logic/toDisplayList';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { isSameRun, type TeamchatItemRow, toHeadless } from './headless';

/**
 * The date above the messages of a day. Its id comes from the message below it: the list keeps its place by the ids of
 * visible rows, and when older messages of the day load, the date moves away from that message.
 */
type TeamchatDayDivider = { type: 'DIVIDER'; timestamp: string; id: string };
export type TeamchatRow = TeamchatItemRow | TeamchatDayDivider;

/** Whether an item of this type is a message, which has an author and can be answered in a thread. */
export const IS_MESSAGE: Record<TeamchatTimelineItem['type'], boolean> = {
  MESSAGE: true,
  INBOX_SHARED_MESSAGE: true,
  INBOX_SHARED_CONVERSATION: true,
  DELETED_THREAD_PARENT: false,
  MEMBERS_CHANGED: false,
};
const isReadable = (type: TeamchatTimelineItem['type']) => IS_MESSAGE[type] || type === 'DELETED_THREAD_PARENT';

/** Whether the item shares something that was deleted since. */
const isHidden = ({ type, status }: TeamchatTimelineItem) => type.startsWith('INBOX_SHARED') && status === 'DELETED';

/**
 * Converts the items of a chat to rows with date dividers, and returns the ids of unread messages from others. All
 * lists are newest first. Hidden items are removed first, so that they get no date divider and do not separate
 * messages.
 */
export function toChatRows(items: readonly TeamchatTimelineItem[], ownId?: string) {
  const messages: TeamchatRow[] = [];
  const unread: string[] = [];
  const shown = items.filter((item) => !isHidden(item));

  shown.forEach((item, index) => {
    const { id, type, createdAt, isUnread, createdByUser } = item;
    const older = shown[index + 1];
    if (isUnread && isReadable(type) && createdByUser?.id !== ownId) unread.push(id);
    messages.push(older && IS_MESSAGE[older.type] && isSameRun(item, older) ? toHeadless(item) : item);
    if (!older || getDay(older.createdAt) !== getDay(createdAt))
      messages.push({ type: 'DIVIDER', timestamp: createdAt, id: `${id}_day` });
  });
  return { messages, unread };
}
