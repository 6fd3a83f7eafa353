import type { UnreadChatEntry } from '../../src/model/teamChat';
import type { ChatItem, ChatRecord } from '../data/world';
import type { Endpoints } from '../server/api';

/** One entry for the chat itself and one for each of its threads; who came and went is no news. */
function toUnreadEntries(chat: ChatRecord, items: readonly ChatItem[], memberId: string): UnreadChatEntry[] {
  const unread = items.filter((item) => item.unreadBy.has(memberId) && item.type !== 'MEMBERS_CHANGED');
  const threads = Map.groupBy(unread, (item) => item.parentId);
  return [...threads].map(([threadId, { length: unreadMessageCount }]) =>
    threadId === null
      ? { type: chat.type, chatId: chat.id, unreadMessageCount }
      : { type: 'THREAD', threadId, unreadMessageCount },
  );
}

export const teamChat: Endpoints = (api) => {
  api.get('/teamchat/v1/chats/unread', ({ workspace, member }) =>
    [...workspace.chats.values()]
      .filter((chat) => chat.memberIds.includes(member.id))
      .flatMap((chat) => toUnreadEntries(chat, workspace.chatItems.get(chat.id) ?? [], member.id)),
  );
};
