import type { NewMessageEvent } from '@/features/realtime/events/types';
import type { ConversationLastActivity } from '@/model/conversation';
import { isUnread } from '@/model/timeline';
import type { InboxConversation } from '../state/types';
import { getActivityTime, hasActivityTime } from './getActivityTime';

/** Whether the stored conversation already shows a newer activity, which this one must not replace. */
export const isOutdated = (stored: InboxConversation | undefined, lastActivity: ConversationLastActivity) =>
  !!stored && hasActivityTime(stored) && getActivityTime({ lastActivity }) < getActivityTime(stored);

/** The fields of a conversation that a new message changes. */
export function toConversationChange(
  stored: InboxConversation | undefined,
  { conversation: { unreadCount, ...conversation }, listConversation, timelineObject }: NewMessageEvent,
): InboxConversation {
  const { lastActivity, inbox, openUntil } = listConversation;
  return {
    ...conversation,
    inbox,
    openUntil,
    lastActivity,
    // Only an unread message raises the count. For others the event may be too old: the user may have read all since.
    // Any entry can set it to 0: no event tells that a colleague has read all, but the event of their answer shows it.
    // The stored count is not repeated here, as it would replace a newer one in the answer of a running load.
    ...((isUnread(timelineObject) || listConversation.unreadCount === 0 || stored?.unreadCount === undefined) && {
      unreadCount: listConversation.unreadCount ?? unreadCount ?? 0,
    }),
    // The event knows little of the channel: keep the details that were loaded.
    messageChannelConfiguration: {
      ...stored?.messageChannelConfiguration,
      ...conversation.messageChannelConfiguration,
    },
  };
}
