import type { ApiClient } from '@/core/api/query/ApiClient';
import { setUnreadConversationListQueriesData } from '@/core/session/unreadLists';

/** Takes a conversation that has just been read out of the workspace's unread ones, without asking the platform. */
export function updateUnreadConversationsRealtimeMutation(
  apiClient: ApiClient,
  { conversationId }: { conversationId?: string },
) {
  if (!conversationId) return;
  setUnreadConversationListQueriesData(apiClient, undefined, (list) => list?.filter(({ id }) => id !== conversationId));
}
