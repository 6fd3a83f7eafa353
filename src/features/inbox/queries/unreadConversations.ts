import type { ApiClient } from '@/core/api/query/ApiClient';
import { invalidateUnreadConversationList, setUnreadConversationListQueriesData } from '@/core/session/unreadLists';
import type { ConversationStatusValue, UnreadConversation } from '@/model/conversation';

type Change = (list: UnreadConversation[]) => UnreadConversation[];

let waiting: { apiClient: ApiClient; change: Change }[] = [];

/**
 * The changes of one frame go into the list together: it can be long, and whatever shows a count looks at all of it. A
 * list that has not been loaded stays so.
 */
function changeUnread(apiClient: ApiClient, change: Change) {
  waiting.push({ apiClient, change });
  if (waiting.length > 1) return;
  requestAnimationFrame(() => {
    const changes = waiting;
    waiting = [];
    for (const id of new Set(changes.map((one) => one.apiClient.workspaceId))) {
      const own = changes.filter((one) => one.apiClient.workspaceId === id);
      setUnreadConversationListQueriesData(
        own[0]?.apiClient ?? apiClient,
        undefined,
        (list) => list && own.reduce((result, one) => one.change(result), list),
      );
    }
  });
}

/** Takes a conversation that has just been read out of the workspace's unread ones, without asking the platform. */
export function updateUnreadConversationsRealtimeMutation(
  apiClient: ApiClient,
  { conversationId }: { conversationId?: string },
) {
  if (!conversationId) return;
  changeUnread(apiClient, (list) => list.filter(({ id }) => id !== conversationId));
}

/** What is marked as read leaves the unread ones at once; what is marked as unread only the platform can describe. */
export function batchChangeConversationReadStatusMutation(
  apiClient: ApiClient,
  { conversationsIds, readStatus }: { conversationsIds: string[]; readStatus: 'read' | 'unread' },
) {
  if (readStatus === 'unread') return void invalidateUnreadConversationList(apiClient);
  const read = new Set(conversationsIds);
  changeUnread(apiClient, (list) => list.filter(({ id }) => !read.has(id)));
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
  changeUnread(apiClient, (list) =>
    list.some((one) => one.id === id)
      ? list.map((one) => (one.id === id ? { ...one, unreadCount } : one))
      : [...list, entry],
  );
}

/** Only what is open can have unread messages; whatever else a conversation becomes, it counts as read. */
export function updateConversationStatusRealtimeMutation(
  apiClient: ApiClient,
  { conversationId, status }: { conversationId: string; status: ConversationStatusValue },
) {
  changeUnread(apiClient, (list) =>
    list
      .map((one) =>
        one.id === conversationId ? { ...one, status, unreadCount: status === 'OPEN' ? one.unreadCount : 0 } : one,
      )
      .filter(({ unreadCount }) => unreadCount > 0),
  );
}
