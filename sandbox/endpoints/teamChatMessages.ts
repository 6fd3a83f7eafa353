/*
 * Serves the messages of team chats: sending, editing, deleting, reacting, marking as read, and
 * listing threads with their replies. Chat messages and replies lie in one list per chat;
 * `parentId` is null for a chat message and holds the id of the thread's first message for a
 * reply. Most of the logic here rests on that field. Writing routes check the request first, then
 * build a change and hand it to `announce`, while the read markers are altered directly in
 * `unreadBy`.
 */
import { announce } from '../data/changes/Change';
import { deleteItem, editItem, reactToItem, sendItem } from '../data/changes/teamChatChanges';
import { getItems, getParticipantIds, getReplies, toThread, toTimelineItem } from '../data/teamChat';
import type { ChatItem } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { findConversation, findFile, findMessage } from './find';
import { findChat, findItem, findOwnItem } from './findChat';

const PAGE_SIZE = 15;

/** The chat and, for replies, the thread. */
function readReceiver(call: Call) {
  const receiver = call.fields.fields('receiver');
  // `chatId` wins if both ids are sent; `messageId` is then not looked at.
  if (receiver.has('chatId')) return { chat: findChat(call, receiver.text('chatId')), parentId: null };
  const { chat, item } = findItem(call, receiver.text('messageId'));
  // Keeps threads one level deep. `toThread` and the reply lookups work from a first message, so a
  // reply must not become a parent.
  if (item.parentId !== null) throw new Refusal(400, `"${item.id}" is a reply itself: name its thread's first message`);
  return { chat, parentId: item.id };
}

function readPayload(call: Call): Pick<ChatItem, 'type' | 'text'> & Partial<ChatItem> {
  const payload = call.fields.fields('payload');
  const type = payload.oneOf('type', ['MESSAGE', 'INBOX_SHARED_MESSAGE', 'INBOX_SHARED_CONVERSATION']);
  // A missing text becomes an empty one, which is allowed for shared messages and conversations,
  // since those carry their content by id.
  const text = payload.textOrNull('text') ?? '';
  if (type === 'INBOX_SHARED_MESSAGE') {
    const { record, entry } = findMessage(call, payload.text('inboxMessageId'));
    return { type, text, sharedConversationId: record.id, sharedMessageId: entry.id };
  }
  if (type === 'INBOX_SHARED_CONVERSATION')
    return { type, text, sharedConversationId: findConversation(call, payload.text('inboxConversationId')).id };
  const fileIds = payload.texts('attachments').map((id) => findFile(call, id).id);
  // Only the check trims. A text with surrounding spaces is returned as it was sent.
  if (!text.trim() && fileIds.length === 0) throw new Refusal(409, 'A message needs a text or a file');
  return { type, text, fileIds };
}

export const teamChatMessages: Endpoints = (api) => {
  api.post('/teamchat/v1/messages', (call) => {
    const { workspace, member } = call;
    const { chat, parentId } = readReceiver(call);
    // `parentId` comes from the receiver and is written after the payload, so the payload cannot
    // decide where the message goes.
    const change = sendItem(api.world, workspace, chat, { ...readPayload(call), parentId }, member);
    announce(api, workspace, change);
    return toTimelineItem(workspace, change.item, member.id);
  });

  api.put('/teamchat/v1/messages/:id', (call) => {
    const { workspace, member, fields, params } = call;
    const { chat, item } = findOwnItem(call, params.id);
    const text = fields.text('text');
    // Shared items may lose their text completely, and so may a message that still has a file.
    if (!text.trim() && item.type === 'MESSAGE' && item.fileIds.length === 0)
      throw new Refusal(409, 'A message needs a text or a file');
    announce(api, workspace, editItem(workspace, chat, item, text));
    return toTimelineItem(workspace, item, member.id);
  });

  api.delete('/teamchat/v1/messages', (call) => {
    // Every item is looked up before the first deletion, so a lookup that is refused leaves all of
    // them in place. The Set drops repeated ids, which would otherwise delete one item twice.
    const found = [...new Set(call.fields.texts('ids'))].map((id) => findOwnItem(call, id));
    for (const { item } of found) announce(api, call.workspace, deleteItem(call.workspace, item));
    return undefined;
  });

  api.put('/teamchat/v1/messages/:id/reactions', (call) => {
    const { workspace, member, fields, params } = call;
    const { item } = findItem(call, params.id);
    const emojiUnicode = fields.text('emojiUnicode');
    const operation = fields.oneOf('operation', ['ADDED', 'REMOVED']);
    announce(api, workspace, reactToItem(workspace, item, { emojiUnicode, operation }, member));
    return undefined;
  });

  /** Marks the chat or the thread as read up to this message. */
  api.put('/teamchat/v1/messages/:id/read', (call) => {
    const { chat, item } = findItem(call, call.params.id);
    const items = getItems(call.workspace, chat.id);
    // The position in the chat's list decides what counts as earlier, and `indexOf` needs the same
    // object that the list holds. With A, a reply to A, and then C, reading C clears A and C but
    // leaves the reply unread, because its `parentId` differs.
    for (const one of items.slice(0, items.indexOf(item) + 1))
      if (one.parentId === item.parentId) one.unreadBy.delete(call.member.id);
    return undefined;
  });

  // One list per chat rather than a flat one, because the thread list matches replies with first
  // messages inside a single chat.
  const getAllItems = ({ workspace, member }: Call) =>
    [...workspace.chats.values()]
      .filter((chat) => chat.memberIds.includes(member.id))
      .map((chat) => getItems(workspace, chat.id));

  api.get('/teamchat/v1/threads', (call) => {
    const { workspace, member, query } = call;
    const threads = getAllItems(call).flatMap((items) => {
      // Later pairs replace earlier ones in a Map, so each parent keeps the time of its last reply
      // in the list. Messages without replies get no key, and so are no threads.
      const latest = new Map(items.flatMap(({ parentId, createdAt }) => (parentId ? [[parentId, createdAt]] : [])));
      return items
        .filter((item) => latest.has(item.id) && getParticipantIds(items, item.id).has(member.id))
        .map((parent) => ({ parent, latestAt: latest.get(parent.id) ?? '' }));
    });
    const { items, page } = paged(
      threads.sort((a, b) => b.latestAt.localeCompare(a.latestAt)),
      query,
      PAGE_SIZE,
    );
    // Only the threads on the requested page are converted.
    return { items: items.map(({ parent }) => toThread(workspace, parent, member.id)), page };
  });

  api.get('/teamchat/v1/threads/:id/timeline', (call) => {
    const { chat, item: parent } = findItem(call, call.params.id);
    const replies = getReplies(getItems(call.workspace, chat.id), parent.id);
    const { items, page } = paged(replies.reverse(), call.query, PAGE_SIZE);
    return { items: items.map((item) => toTimelineItem(call.workspace, item, call.member.id)), page };
  });

  api.put('/teamchat/v1/threads/read', (call) => {
    // Touches replies only: messages that stand directly in a chat keep their unread state.
    for (const item of getAllItems(call).flat()) if (item.parentId !== null) item.unreadBy.delete(call.member.id);
    return undefined;
  });
};
