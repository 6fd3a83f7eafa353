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

const DELIVERY = ['SENT', 'DELIVERED', 'READ'];

type SentEntry = TimelineMessage | TimelineMail;

/** A message as it is by now. What its customer has read stays read, and its pictures are not loaded once more. */
export function toMessageChange(stored: TimelineObject | undefined, next: SentEntry): SentEntry {
  if (!stored || !('deliveryStatus' in stored)) return next;
  const isStepBack =
    DELIVERY.includes(next.deliveryStatus) &&
    DELIVERY.indexOf(next.deliveryStatus) < DELIVERY.indexOf(stored.deliveryStatus);
  const attachments = next.attachments?.map((attachment) => {
    const known = stored.attachments?.find(({ id }) => id === attachment.id);
    if (!known) return attachment;
    const { fileUrl, absoluteFileUrl, thumbnailUrl } = known;
    return { ...attachment, fileUrl, absoluteFileUrl, thumbnailUrl: thumbnailUrl ?? attachment.thumbnailUrl };
  });
  return {
    ...next,
    ...(attachments && { attachments }),
    deliveryStatus: isStepBack ? stored.deliveryStatus : next.deliveryStatus,
  } as SentEntry;
}

/** The activity that a message is, in the words of a list. */
export function toActivity(message: SentEntry): ConversationLastActivity {
  const text = message.timelineType === 'MAIL' ? message.excerpt || message.text : message.payload;
  return { type: 'MESSAGE', sentAt: message.timestamp, payload: text || null };
}
