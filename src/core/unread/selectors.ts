import { getActor } from '../session/Actor';
import type { RootState } from '../store/store';
import { chats, conversations, getNothing } from './unread';

const NOTHING = getNothing();

export const getUnreadIn = (state: RootState, workspaceId: string) => state.unread[workspaceId] ?? NOTHING;
/** Of the open workspace. */
const getHere = (state: RootState) => getUnreadIn(state, getActor().workspaceId);

/** Customer conversations with something unread, whatever has become of them. */
export const { selectAll: getUnreadConversations } = conversations.getSelectors(
  (state: RootState) => getHere(state).conversations,
);

/** Directs, groups and threads with something unread. */
export const { selectAll: getUnreadChats, selectEntities: getUnreadChatsById } = chats.getSelectors(
  (state: RootState) => getHere(state).chats,
);

/** Of a direct, a group or a thread. */
export const getUnreadChatCount = (state: RootState, id: string) =>
  getUnreadChatsById(state)[id]?.unreadMessageCount ?? 0;

/** What marks a workspace in the lists of all: open conversations, whatever the filters of the inbox say, and chats. */
export function getWorkspaceUnreadCount(state: RootState, workspaceId: string) {
  const workspace = getUnreadIn(state, workspaceId);
  const { ids, entities } = workspace.conversations;
  return ids.filter((id) => entities[id]?.status === 'OPEN').length + workspace.chats.ids.length;
}
