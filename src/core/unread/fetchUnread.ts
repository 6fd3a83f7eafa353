import type { UnreadConversation } from '@/model/conversation';
import type { UnreadChatEntry } from '@/model/teamChat';
import { settings } from '@/platform/settings';
import { createApiClient, getWorkspaceScopedApiClient } from '../api/query/ApiClient';
import { request } from '../api/query/request';
import { hasAdditions } from '../store/records';
import { createAppThunk } from '../store/store';

/** Loads what is unread in a workspace, which need not be the open one. */
export const fetchUnread = createAppThunk('unread/fetch', async (workspaceId: string, { getState, requestId }) => {
  const client = getWorkspaceScopedApiClient(createApiClient(settings.RAW_API_URL), workspaceId);
  const [conversations, chats] = await Promise.all([
    request(client, 'GET /v1/conversations/unread').send<UnreadConversation[]>(),
    request(client, 'GET /teamchat/v1/chats/unread').send<UnreadChatEntry[]>(),
  ]);
  const table = getState().unread[workspaceId]?.chats;
  // An item that arrived during the request may or may not be counted in the answer, so it has to be loaded again.
  return { conversations, chats, isOvertaken: table !== undefined && hasAdditions(table, requestId) };
});
