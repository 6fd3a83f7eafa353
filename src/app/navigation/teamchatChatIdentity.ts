import type { TeamchatChatRouteParams } from '@/core/navigation/types';

/**
 * Returns which chat a screen shows. Another chat opens a new screen; the same chat returns to the one that is open.
 */
export function getTeamchatChatIdentity(params: TeamchatChatRouteParams = {}): string | undefined {
  const { threadId, conversationId, id, channel, inboxId } = params;
  if (threadId) return threadId;
  if (!id && conversationId) return conversationId;
  if (id || (!channel && !inboxId)) return id;
  return channel?.id ?? inboxId;
}
