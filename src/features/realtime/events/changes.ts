import type { ConversationLastActivity } from '@/model/conversation';
import type { TimelineMail, TimelineMessage, TimelineObject } from '@/model/timeline';

// Events can arrive twice, in the wrong order, and after an answer that already contains their change.

const UNREAD_CAPABLE: ReadonlySet<string> = new Set([
  'MAIL',
  'MESSAGE',
  'UNSUPPORTED_MESSAGE',
  'MESSAGE_WHATS_APP_AD',
  'MESSAGE_WHATS_APP_INTERACTIVE',
  'MESSAGE_WHATS_APP_LIST',
  'MESSAGE_WHATS_APP_QUICK_REPLY',
] satisfies TimelineObject['timelineType'][]);

/** Notes, assignments and the like are never unread. */
const canTimelineObjectBeUnread = ({ timelineType }: Pick<TimelineObject, 'timelineType'>) =>
  UNREAD_CAPABLE.has(timelineType);

const isUnread = (entry: TimelineObject) => 'readStatus' in entry && entry.readStatus === 'UNREAD';

export const isNewAndUnread = (entry: TimelineObject) => canTimelineObjectBeUnread(entry) && isUnread(entry);

/** Converts a message to the last activity of its conversation. */
export function toActivity(message: TimelineMessage | TimelineMail): ConversationLastActivity {
  const text = message.timelineType === 'MAIL' ? message.excerpt || message.text : message.payload;
  return { type: 'MESSAGE', sentAt: message.timestamp, payload: text || null };
}
