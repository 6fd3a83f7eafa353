/*
 * Serves the chats of the team chat with their timelines and attachments, and keeps each member's
 * settings for them. Routes with a chat id get the chat from findChat, while the lists start from
 * the chats the member belongs to. A find-page route searches the same list that its paged route
 * cuts up, so the page number it returns fits the other route if both use the same size. Muting
 * and archiving are stored on the chat as sets of member ids.
 */
import { getItems, newChat, toChat, toTeamchatAttachments, toTimelineItem, toUnreadEntries } from '../data/teamChat';
import type { ChatItem, ChatRecord } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged, pageOf } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { findMember } from './find';
import { findChat } from './findChat';

/**
 * Goes to both paged and pageOf. With different defaults, find-page would name the wrong page.
 */
const PAGE_SIZE = 15;

const findOwnChats = ({ workspace, member }: Call): ChatRecord[] =>
  [...workspace.chats.values()].filter((chat) => chat.memberIds.includes(member.id));

/** The chat's items without replies, newest first. */
const getTimeline = (call: Call): ChatItem[] =>
  getItems(call.workspace, findChat(call, call.params.id).id)
    .filter((item) => item.parentId === null)
    .reverse();

/**
 * Keeps the order of the timeline, newest first, and so leaves out files in replies. One item can
 * have several files or none.
 */
const getAttachments = (call: Call) => getTimeline(call).flatMap((item) => toTeamchatAttachments(call.workspace, item));

/**
 * Gives the page on which an entry stands: index 31 at 15 per page is page 2, counted from 0.
 */
function findPage<Entry extends { id: string }>(list: Entry[], id: string, { query }: Call) {
  const index = list.findIndex((entry) => entry.id === id);
  // The id of a reply also ends here, because the timeline contains no replies.
  if (index < 0) throw new Refusal(404, `This chat has no "${id}"`);
  return pageOf(index, query, PAGE_SIZE);
}

export const teamChatChats: Endpoints = (api) => {
  api.get('/teamchat/v1/chats', (call) => {
    const { workspace, member, query } = call;
    const type = query.oneOf('type', ['DIRECT', 'GROUP']);
    const chats = findOwnChats(call).filter((chat) => !type || chat.type === type);
    const { items, page } = paged(chats, query, PAGE_SIZE);
    return { items: items.map((chat) => toChat(workspace, chat, member.id)), page };
  });

  api.post('/teamchat/v1/chats', (call) => {
    const { workspace, member, fields } = call;
    fields.oneOf('type', ['DIRECT']);
    // The set matters for a chat with oneself: the same id twice becomes one, and the comparison
    // of lengths below then finds the chat with a single member.
    const memberIds = [...new Set([member.id, findMember(call, fields.text('userId')).id])];
    // The lengths have to be equal as well. Otherwise a search for [A] would find the chat of A
    // and B, which also contains A.
    const known = findOwnChats(call).find(
      (chat) =>
        chat.type === 'DIRECT' &&
        chat.memberIds.length === memberIds.length &&
        memberIds.every((id) => chat.memberIds.includes(id)),
    );
    // A repeated request gets the existing chat, so two members never get a second direct chat
    // here.
    if (known) return toChat(workspace, known, member.id);
    const createdAt = new Date().toISOString();
    const chat = newChat({ id: api.world.nextId('chat'), type: 'DIRECT', memberIds, createdAt });
    workspace.chats.set(chat.id, chat);
    return toChat(workspace, chat, member.id);
  });

  api.get('/teamchat/v1/chats/unread', (call) =>
    findOwnChats(call).flatMap((chat) => toUnreadEntries(call.workspace, chat, call.member.id)),
  );

  api.get('/teamchat/v1/chats/:id', (call) => toChat(call.workspace, findChat(call, call.params.id), call.member.id));

  /** Adds the user to a set of member ids, or removes them from it. */
  const putUser = (call: Call, memberIds: Set<string>, isIncluded: boolean) => {
    // Changes the set on the chat itself. Adding a member twice or removing one who is not in it
    // changes nothing.
    if (isIncluded) memberIds.add(call.member.id);
    else memberIds.delete(call.member.id);
  };

  api.put('/teamchat/v1/chats/:id/notifications', (call) => {
    const chat = findChat(call, call.params.id);
    // MUTED adds the member and ENABLED removes them; the settings of the others stay as they are.
    putUser(call, chat.mutedBy, call.fields.oneOf('notificationStatus', ['ENABLED', 'MUTED']) === 'MUTED');
    return toChat(call.workspace, chat, call.member.id);
  });

  api.put('/teamchat/v1/chats/:id/status', (call) => {
    const chat = findChat(call, call.params.id);
    // Archiving works per member too: the chat stays open for everyone else.
    putUser(call, chat.archivedBy, call.fields.oneOf('status', ['OPEN', 'ARCHIVED']) === 'ARCHIVED');
    return toChat(call.workspace, chat, call.member.id);
  });

  api.get('/teamchat/v2/chats/:id/timeline', (call) => {
    // The page is cut before the items are converted, so only those in the answer are converted.
    const { items, page } = paged(getTimeline(call), call.query, PAGE_SIZE);
    return { items: items.map((item) => toTimelineItem(call.workspace, item, call.member.id)), page };
  });
  api.get('/teamchat/v1/chats/:id/timeline/find-page', (call) =>
    findPage(getTimeline(call), call.query.needed('messageId'), call),
  );

  // Here the conversion comes first, because an item can have several files and the pages have to
  // count files, not items.
  api.get('/teamchat/v1/chats/:id/attachments', (call) => paged(getAttachments(call), call.query, PAGE_SIZE));
  api.get('/teamchat/v1/chats/:id/attachments/find-page', (call) =>
    findPage(getAttachments(call), call.query.needed('attachmentId'), call),
  );
};
