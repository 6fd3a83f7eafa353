import { getDay } from '@/features/timeline/logic/toDisplayList';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { isSameRun, type TeamchatItemRow, toHeadless } from './headless';

/** Stands above the messages of its day. */
export type TeamchatDayDivider = { type: 'DIVIDER'; timestamp: string; id: string; variant: 'default' };
export type TeamchatRow = TeamchatItemRow | TeamchatDayDivider;

const MESSAGES = ['MESSAGE', 'INBOX_SHARED_MESSAGE', 'INBOX_SHARED_CONVERSATION'];
const READABLE = [...MESSAGES, 'DELETED_THREAD_PARENT'];

/** A shared record that is gone. */
const isHidden = ({ type, status }: TeamchatTimelineItem) => type.startsWith('INBOX_SHARED') && status === 'DELETED';

/**
 * `items` and both results are newest first; `unread` are ids of what others wrote. Neighbours are those that show:
 * a hidden item neither ends a run nor keeps its day's divider.
 */
export function toChatRows(items: readonly TeamchatTimelineItem[], ownId?: string) {
  const messages: TeamchatRow[] = [];
  const unread: string[] = [];
  const shown = items.filter((item) => !isHidden(item));

  shown.forEach((item, index) => {
    const { id, type, createdAt, isUnread, createdByUser } = item;
    const older = shown[index + 1];
    if (isUnread && READABLE.includes(type) && createdByUser?.id !== ownId) unread.push(id);
    messages.push(older && MESSAGES.includes(older.type) && isSameRun(item, older) ? toHeadless(item) : item);
    if (!older || getDay(older.createdAt) !== getDay(createdAt))
      messages.push({ type: 'DIVIDER', timestamp: createdAt, id: createdAt, variant: 'default' });
  });
  return { messages, unread };
}
