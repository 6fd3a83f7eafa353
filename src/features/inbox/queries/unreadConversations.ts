import type { ApiClient } from '@/core/api/query/ApiClient';
import { invalidateUnreadConversationList, setUnreadConversationListQueriesData } from '@/core/session/unreadLists';

/** Takes a conversation that has just been read out of the workspace's unread ones, without asking the platform. */
export function updateUnreadConversationsRealtimeMutation(
  apiClient: ApiClient,
  { conversationId }: { conversationId?: string },
) {
  if (!conversationId) return;
  setUnreadConversationListQueriesData(apiClient, undefined, (list) => list?.filter(({ id }) => id !== conversationId));
}

/** What is marked as read leaves the unread ones at once; what is marked as unread only the platform can describe. */
export function batchChangeConversationReadStatusMutation(
  apiClient: ApiClient,
  { conversationsIds, readStatus }: { conversationsIds: string[]; readStatus: 'read' | 'unread' },
) {
  if (readStatus === 'unread') return void invalidateUnreadConversationList(apiClient);
  const read = new Set(conversationsIds);
  setUnreadConversationListQueriesData(apiClient, undefined, (list) => list?.filter(({ id }) => !read.has(id)));
}
