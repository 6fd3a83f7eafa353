import type { InboxConversation } from '@/features/inbox/state/types';
import type { DraftKey } from '@/model/draft';

/**
 * The key of a conversation's draft on the platform. A new conversation has no id there yet, so its draft belongs to the
 * contact's address and the channel.
 */
export function getDraftKey(conversationId: string, conversation?: InboxConversation): DraftKey | undefined {
  if (!conversation?.temporary) return { conversationId };
  const { contactHandleId, messageChannelConfiguration: channel } = conversation;
  return contactHandleId && channel ? { contactHandleId, channelId: channel.id } : undefined;
}
