import type { ApiClient } from '@/core/api/query/ApiClient';
import { invalidateUnreadConversationList, setUnreadConversationListQueriesData } from '@/core/session/unreadLists';
import type { ConversationStatusValue, UnreadConversation } from '@/model/conversation';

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

/** As lists and live events tell a conversation. */
type UnreadEntry = Omit<UnreadConversation, 'inboxId' | 'assignedUserIds'> & {
  inbox: { id: string };
  assignedUsers: { id: string }[];
};

/** A conversation has new messages: `unreadCount` is how many there are by now. */
export function createUnreadEntryMutation(apiClient: ApiClient, { conversation }: { conversation: UnreadEntry }) {
  const { id, unreadCount, inbox, assignedUsers, status, highlighted } = conversation;
  const assignedUserIds = assignedUsers.map((user) => user.id);
  const entry = { id, unreadCount, inboxId: inbox.id, assignedUserIds, status, highlighted };
  setUnreadConversationListQueriesData(apiClient, undefined, (list) =>
    list?.some((one) => one.id === id)
      ? list.map((one) => (one.id === id ? { ...one, unreadCount } : one))
      : list && [...list, entry],
  );
}

/** Only what is open can have unread messages; whatever else a conversation becomes, it counts as read. */
export function updateConversationStatusRealtimeMutation(
  apiClient: ApiClient,
  { conversationId, status }: { conversationId: string; status: ConversationStatusValue },
) {
  setUnreadConversationListQueriesData(apiClient, undefined, (list) =>
    list
      ?.map((one) =>
        one.id === conversationId ? { ...one, status, unreadCount: status === 'OPEN' ? one.unreadCount : 0 } : one,
      )
      .filter(({ unreadCount }) => unreadCount > 0),
  );
}
