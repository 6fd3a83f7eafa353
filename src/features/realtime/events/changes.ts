import type { ConversationLastActivity } from '@/model/conversation';
import type { TimelineMail, TimelineMessage, TimelineObject } from '@/model/timeline';

// Events can arrive twice, in another order than they were sent, and later than an answer that already holds them.

const UNREAD_CAPABLE: ReadonlySet<string> = new Set([
  'MAIL',
  'MESSAGE',
  'UNSUPPORTED_MESSAGE',
  'MESSAGE_WHATS_APP_AD',
  'MESSAGE_WHATS_APP_INTERACTIVE',
  'MESSAGE_WHATS_APP_LIST',
  'MESSAGE_WHATS_APP_QUICK_REPLY',
] satisfies TimelineObject['timelineType'][]);

/** Notes and changes of the conversation never wait to be read. */
export const canTimelineObjectBeUnread = ({ timelineType }: Pick<TimelineObject, 'timelineType'>) =>
  UNREAD_CAPABLE.has(timelineType);

const isUnread = (entry: TimelineObject) => 'readStatus' in entry && entry.readStatus === 'UNREAD';

export const isNewAndUnread = (entry: TimelineObject) => canTimelineObjectBeUnread(entry) && isUnread(entry);

/** The activity that a message is, in the words of a list. */
export function toActivity(message: TimelineMessage | TimelineMail): ConversationLastActivity {
  const text = message.timelineType === 'MAIL' ? message.excerpt || message.text : message.payload;
  return { type: 'MESSAGE', sentAt: message.timestamp, payload: text || null };
}
