import type { NewMessageEvent } from '@/features/realtime/events/types';
import type { ConversationLastActivity } from '@/model/conversation';
import type { InboxConversation } from '../state/types';
import { getActivityTime, hasActivityTime } from './getActivityTime';

/** Whether the stored conversation already shows a newer activity, which this one must not replace. */
export const isOutdated = (stored: InboxConversation | undefined, lastActivity: ConversationLastActivity) =>
  !!stored && hasActivityTime(stored) && getActivityTime({ lastActivity }) < getActivityTime(stored);

/** The fields of a conversation that a new message changes. */
export function toConversationChange(
  stored: InboxConversation | undefined,
  { conversation, listConversation, timelineObject }: NewMessageEvent,
): InboxConversation {
  const { lastActivity, inbox, openUntil } = listConversation;
  const unreadCount = listConversation.unreadCount ?? conversation.unreadCount ?? 0;
  const isUnread = 'readStatus' in timelineObject && timelineObject.readStatus === 'UNREAD';
  return {
    ...conversation,
    inbox,
    openUntil,
    lastActivity,
    // Only an unread message changes the count. For others the event may be too old: the user may have read all since.
    unreadCount: isUnread ? unreadCount : (stored?.unreadCount ?? unreadCount),
    // The event knows little of the channel: keep the details that were loaded.
    messageChannelConfiguration: {
      ...stored?.messageChannelConfiguration,
      ...conversation.messageChannelConfiguration,
    },
  };
}
