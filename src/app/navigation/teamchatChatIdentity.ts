import type { TeamchatChatRouteParams } from '@/core/navigation/types';

/** Chats opened one from another are entries of their own; the same chat is shown again. */
export function getTeamchatChatIdentity(params: TeamchatChatRouteParams = {}): string | undefined {
  const { threadId, conversationId, id, channel, inboxId } = params;
  if (threadId) return threadId;
  if (!id && conversationId) return conversationId;
  if (id || (!channel && !inboxId)) return id;
  return channel?.id ?? inboxId;
}
