/*
 * Looks up team chats and their items by id and turns a failed lookup or a missing right into a
 * refusal with an HTTP status. The stricter finders build on the looser ones: an item's author is
 * checked after membership of its chat, and membership after existence, so the first unmet
 * condition decides the status.
 */
import { getItems } from '../data/teamChat';
import type { ChatItem, ChatRecord, SandboxMember } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import { find } from './find';

/** Finds any chat, even if the user is not a member. */
export const findAnyChat = ({ workspace }: Call, id: string): ChatRecord => find(workspace.chats, id, 'chat');

export function findChat(call: Call, id: string): ChatRecord {
  const chat = findAnyChat(call, id);
  if (!chat.memberIds.includes(call.member.id)) throw new Refusal(403, `You do not belong to chat "${id}"`);
  return chat;
}

/** Only the owner may change a group. If it is public, administrators may too. */
export const mayChangeGroup = (member: SandboxMember, { ownerId, visibilityStatus }: ChatRecord): boolean =>
  ownerId === member.id || (member.role === 'ADMIN' && visibilityStatus === 'PUBLIC');

export function findChangeableGroup(call: Call, id: string): ChatRecord {
  // Membership is not asked for here, because an administrator may change a public group without
  // belonging to it.
  const chat = findAnyChat(call, id);
  if (chat.type !== 'GROUP') throw new Refusal(400, `"${id}" is a direct chat, not a group`);
  if (!mayChangeGroup(call.member, chat)) throw new Refusal(403, `You may not change group "${chat.name}"`);
  return chat;
}

export function findItem(call: Call, id: string): { chat: ChatRecord; item: ChatItem } {
  // Items are not indexed by id, so all chats are scanned. Membership is checked only on a hit: an
  // item in a foreign chat gives 403, an unknown id 404.
  for (const chatId of call.workspace.chatItems.keys())
    for (const item of getItems(call.workspace, chatId))
      if (item.id === id) return { chat: findChat(call, chatId), item };
  throw new Refusal(404, `There is no team-chat message "${id}"`);
}

export function findOwnItem(call: Call, id: string): { chat: ChatRecord; item: ChatItem } {
  const found = findItem(call, id);
  const { authorId, type } = found.item;
  if (authorId !== call.member.id) throw new Refusal(403, `Message "${id}" is not yours`);
  if (type === 'MEMBERS_CHANGED' || type === 'DELETED_THREAD_PARENT')
    throw new Refusal(409, `"${id}" is no message that can be changed`);
  return found;
}
