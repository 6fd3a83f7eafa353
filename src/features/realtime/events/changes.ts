import { getActivityTime } from '@/features/inbox/logic/getActivityTime';
import type { InboxConversation } from '@/features/inbox/state/types';
import type { ConversationLastActivity } from '@/model/conversation';
import type { TimelineMail, TimelineMessage, TimelineObject } from '@/model/timeline';
import type { NewMessageEvent } from './types';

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

/** Written here or by a colleague: the user's own entries can be on their way at the same time. */
export const isOutgoing = (entry: TimelineObject) =>
  entry.timelineType === 'NOTE' || ('sentBySource' in entry && Boolean(entry.sentBySource));

/** Something newer has happened since: the row in the list goes on showing that. */
export const isOutdated = (stored: InboxConversation | undefined, lastActivity: ConversationLastActivity) =>
  Boolean(stored?.lastActivity) && getActivityTime({ id: '', lastActivity }) < getActivityTime(stored ?? { id: '' });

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

/** The conversation after a new entry, as long as nothing newer is known of it. */
export function toConversationChange(
  stored: InboxConversation | undefined,
  { conversation, listConversation, timelineObject }: NewMessageEvent,
): InboxConversation {
  const { lastActivity, inbox, openUntil } = listConversation;
  const unreadCount = listConversation.unreadCount ?? conversation.unreadCount ?? 0;
  return {
    ...conversation,
    inbox,
    openUntil,
    lastActivity,
    // Only an unread message changes the count: the user may have read the others while the event was on its way.
    unreadCount: stored && !isUnread(timelineObject) ? stored.unreadCount : unreadCount,
    // The details of the channel come with another answer.
    messageChannelConfiguration: {
      ...stored?.messageChannelConfiguration,
      ...conversation.messageChannelConfiguration,
    },
  };
}
