import type { ApiClient } from '@/core/api/query/ApiClient';
import { invalidateUnreadConversationList, setUnreadConversationListQueriesData } from '@/core/session/unreadLists';
import { beforeDrawing } from '@/core/store/drawing';
import type { ConversationStatusValue, UnreadConversation } from '@/model/conversation';

/** By conversation. Whatever is in it has something unread. */
type Unread = Map<string, UnreadConversation>;
type Change = (unread: Unread) => void;

let waiting: { apiClient: ApiClient; change: Change }[] = [];

/** The changes of one drawing go into the list together: it can be long, and what shows a count looks at all of it. */
function changeUnread(apiClient: ApiClient, change: Change) {
  waiting.push({ apiClient, change });
  if (waiting.length === 1) beforeDrawing(apply);
}

function apply() {
  const byWorkspace = new Map(waiting.map(({ apiClient }) => [apiClient.workspaceId, apiClient]));
  const changes = waiting;
  waiting = [];
  for (const client of byWorkspace.values())
    setUnreadConversationListQueriesData(client, undefined, (list) => {
      if (!list) return list;
      const unread: Unread = new Map(list.map((one) => [one.id, one]));
      for (const { apiClient, change } of changes) if (apiClient.workspaceId === client.workspaceId) change(unread);
      return [...unread.values()];
    });
}

/** Takes a conversation that has just been read out of the workspace's unread ones, without asking the platform. */
export function updateUnreadConversationsRealtimeMutation(
  apiClient: ApiClient,
  { conversationId }: { conversationId?: string },
) {
  if (!conversationId) return;
  changeUnread(apiClient, (unread) => unread.delete(conversationId));
}

/** What is marked as read leaves the unread ones at once; what is marked as unread only the platform can describe. */
export function batchChangeConversationReadStatusMutation(
  apiClient: ApiClient,
  { conversationsIds, readStatus }: { conversationsIds: string[]; readStatus: 'read' | 'unread' },
) {
  if (readStatus === 'unread') return void invalidateUnreadConversationList(apiClient);
  changeUnread(apiClient, (unread) => {
    for (const id of conversationsIds) unread.delete(id);
  });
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
  changeUnread(apiClient, (unread) => unread.set(id, { ...(unread.get(id) ?? entry), unreadCount }));
}

/** Only what is open can have unread messages; whatever else a conversation becomes, it counts as read. */
export function updateConversationStatusRealtimeMutation(
  apiClient: ApiClient,
  { conversationId, status }: { conversationId: string; status: ConversationStatusValue },
) {
  changeUnread(apiClient, (unread) => {
    const known = unread.get(conversationId);
    if (known && status === 'OPEN') unread.set(conversationId, { ...known, status });
    else unread.delete(conversationId);
  });
}
