import type { UnreadConversation } from '@/model/conversation';
import type { UnreadChatEntry } from '@/model/teamChat';
import { settings } from '@/platform/settings';
import { createApiClient, getWorkspaceScopedApiClient } from '../api/query/ApiClient';
import { request } from '../api/query/request';
import { hasAdditions } from '../store/records';
import { createAppThunk } from '../store/store';

// The actions below load what is unread in a workspace, which need not be the open one. They are two, because the
// conversations have to be counted even if the team chat does not answer.

const getClient = (workspaceId: string) =>
  getWorkspaceScopedApiClient(createApiClient(settings.RAW_API_URL), workspaceId);

export const fetchUnreadConversations = createAppThunk('unread/fetchConversations', (workspaceId: string) =>
  request(getClient(workspaceId), 'GET /v1/conversations/unread').send<UnreadConversation[]>(),
);

export const fetchUnreadChats = createAppThunk(
  'unread/fetchChats',
  async (workspaceId: string, { getState, requestId }) => {
    const chats = await request(getClient(workspaceId), 'GET /teamchat/v1/chats/unread').send<UnreadChatEntry[]>();
    const table = getState().unread[workspaceId]?.chats;
    // An item that arrived during the request may or may not be counted in the answer, so it has to be loaded again.
    return { chats, isOvertaken: table !== undefined && hasAdditions(table, requestId) };
  },
);
