import { getActor } from '../session/Actor';
import type { RootState } from '../store/store';
import { chats, conversations, getNothing } from './unread';

const NOTHING = getNothing();

export const getUnreadIn = (state: RootState, workspaceId: string) => state.unread[workspaceId] ?? NOTHING;
/** What is unread in the open workspace. */
const getHere = (state: RootState) => getUnreadIn(state, getActor().workspaceId);

/** All unread customer conversations, of any status, also in muted inboxes. Each counter has a filter of its own. */
export const { selectAll: getUnreadConversations } = conversations.getSelectors(
  (state: RootState) => getHere(state).conversations,
);

/** All unread direct chats, groups and threads. */
export const { selectAll: getUnreadChats, selectEntities: getUnreadChatsById } = chats.getSelectors(
  (state: RootState) => getHere(state).chats,
);

/** The number of unread messages in a direct chat, a group or a thread. */
export const getUnreadChatCount = (state: RootState, id: string) =>
  getUnreadChatsById(state)[id]?.unreadMessageCount ?? 0;

/**
 * The number shown beside a workspace in lists of workspaces: unread open conversations,
 * whatever the filters of the inbox, and unread chats.
 */
export function getWorkspaceUnreadCount(state: RootState, workspaceId: string) {
  const workspace = getUnreadIn(state, workspaceId);
  const { ids, entities } = workspace.conversations;
  return ids.filter((id) => entities[id]?.status === 'OPEN').length + workspace.chats.ids.length;
}
