import type { InboxConversation } from '@/features/inbox/state/types';
import type { DraftKey } from '@/model/draft';

/** Where the platform keeps what is written in a conversation. One that has not begun is known by its address alone. */
export function getDraftKey(conversationId: string, conversation?: InboxConversation): DraftKey | undefined {
  if (!conversation?.temporary) return { conversationId };
  const { contactHandleId, messageChannelConfiguration: channel } = conversation;
  return contactHandleId && channel ? { contactHandleId, channelId: channel.id } : undefined;
}
