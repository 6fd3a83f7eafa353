/*
 * Turns the stored chats and their items into what one particular member receives. Items of a chat
 * lie in a single array, and a thread is no record of its own: its replies are the items whose
 * `parentId` is the id of its first message. Read state is kept on each item as the set of members
 * who have not read it, which is why most converters take a `readerId`. Summaries and previews
 * take the end of the array as the newest, so items must be stored in order of time. Nothing here
 * changes the workspace.
 */
import type {
  TeamchatAttachment,
  TeamchatSharedConversation,
  TeamchatThread,
  TeamchatTimelineItem,
  TeamchatUser,
  ThreadReplies,
  UnreadChatEntry,
  V2Chat,
} from '../../src/model/teamChat';
import { toPreview } from './attachments';
import { toContactSummary } from './contacts';
import { getEntries, getExcerpt, isMessage } from './messages';
import { toPerson, toPersons } from './people';
import type { ChatItem, ChatRecord, WorkspaceData } from './world';

/**
 * Returns the stored array itself, but a new empty one for a chat without items, so anything
 * pushed to that one would be lost.
 */
export const getItems = (workspace: WorkspaceData, chatId: string): ChatItem[] => workspace.chatItems.get(chatId) ?? [];

/**
 * Keeps the order of the items and leaves out the thread's first message.
 */
export const getReplies = (items: readonly ChatItem[], threadId: string): ChatItem[] =>
  items.filter((item) => item.parentId === threadId);

/** The authors of a thread's first message and its replies. */
export const getParticipantIds = (items: readonly ChatItem[], threadId: string): Set<string> =>
  new Set(items.flatMap((item) => (item.id === threadId || item.parentId === threadId ? item.authorId : [])));

/** The members for whom an item counts as unread. For replies only those who take part in the thread. */
export const getConcernedIds = (memberIds: readonly string[], items: readonly ChatItem[], item: ChatItem) => {
  // Null means that the item is not a reply, so that every member but its author is concerned.
  const participants = item.parentId === null ? null : getParticipantIds(items, item.parentId);
  // If A starts a thread in a chat of A, B and C and B replies, the participants are A and B, and
  // only A is left. Participants who are no longer among `memberIds` drop out as well.
  return new Set(memberIds.filter((id) => id !== item.authorId && (!participants || participants.has(id))));
};

/** A chat with the given fields. All others are empty. */
export const newChat = (
  fields: Pick<ChatRecord, 'id' | 'type' | 'memberIds' | 'createdAt'> & Partial<ChatRecord>,
): ChatRecord => ({
  name: null,
  description: null,
  visibilityStatus: null,
  ownerId: null,
  mutedBy: new Set(),
  archivedBy: new Set(),
  ...fields,
});

/**
 * Unlike `toPersons`, this does not skip members who have left: old items still need an author, so
 * they get empty names and `isDeleted`.
 */
export function toTeamchatUser(workspace: WorkspaceData, memberId: string): TeamchatUser {
  const member = workspace.members.get(memberId);
  return member
    ? { ...toPerson(member), isDeleted: false }
    : { id: memberId, globalId: '', firstName: '', lastName: '', profilePicture: null, isDeleted: true };
}

/**
 * Ids without a stored file are dropped. Time and author are those of the item, not of the file.
 */
export const toTeamchatAttachments = (workspace: WorkspaceData, item: ChatItem): TeamchatAttachment[] =>
  item.fileIds.flatMap((id) => {
    const file = workspace.files.get(id);
    if (!file) return [];
    const { name: fileName, contentType, fileUrl } = file;
    return {
      id,
      fileName,
      contentType,
      fileUrl,
      ...toPreview(file),
      createdAt: item.createdAt,
      createdByUser: toTeamchatUser(workspace, item.authorId),
    };
  });

/** The app does not use `unread`: it loads all unread counts together. */
type Summary = ThreadReplies & { unread: number };

/**
 * Null without replies. The participants are the authors of replies in order of their first one,
 * so whoever started the thread is missing until they reply: after replies by B, C and B, the
 * total is 3 and the participants are B and C.
 */
function toSummary(workspace: WorkspaceData, threadId: string, chatId: string, readerId: string): Summary | null {
  const replies = getReplies(getItems(workspace, chatId), threadId);
  return replies.length === 0
    ? null
    : {
        total: replies.length,
        unread: replies.filter((reply) => reply.unreadBy.has(readerId)).length,
        latestReply: replies.at(-1)?.createdAt ?? null,
        participants: [...new Set(replies.map((reply) => reply.authorId))].map((id) => toTeamchatUser(workspace, id)),
      };
}

/** The current state of the conversation or message that was shared. */
function toShared(workspace: WorkspaceData, item: ChatItem): Partial<TeamchatTimelineItem> {
  if (!item.sharedConversationId) return {};
  const record = workspace.conversations.get(item.sharedConversationId);
  const contact = record && workspace.contacts.get(record.contactId);
  // A conversation without its contact counts as deleted too, since the contact's name is needed
  // below.
  if (!record || !contact) return { status: 'DELETED' };
  const { firstName, lastName, displayName } = toContactSummary(contact);
  const conversation: TeamchatSharedConversation = {
    id: record.id,
    type: record.type,
    contact: { firstName, lastName, displayName },
  };
  if (!item.sharedMessageId) return { conversation, status: null };
  // Notes and changes are filtered out first, so an id that belongs to one of them leads to
  // DELETED.
  const messages = getEntries(workspace, record.id).filter(isMessage);
  const message = messages.find(({ id }) => id === item.sharedMessageId);
  if (!message) return { status: 'DELETED' };
  const { id, timestamp: sentAt, attachments } = message;
  const shared = { id, payload: getExcerpt(message), sentAt, attachments: attachments ?? [], conversation };
  return { message: shared, status: null };
}

/** The item in the form that this member receives. What is unread differs between members. */
export function toTimelineItem(workspace: WorkspaceData, item: ChatItem, readerId: string): TeamchatTimelineItem {
  const { id, chatId, parentId, type, createdAt, editedAt, text, action, changedMemberIds } = item;
  // An empty `changedMemberIds` still adds `members`, as an empty list. Members who have left are
  // missing from it.
  return {
    id,
    chatId,
    type,
    createdAt,
    editedAt,
    createdByUser: toTeamchatUser(workspace, item.authorId),
    isUnread: item.unreadBy.has(readerId),
    text,
    attachments: toTeamchatAttachments(workspace, item),
    reactions: item.reactions.map(({ emojiUnicode, memberId }) => ({
      emojiUnicode,
      user: toTeamchatUser(workspace, memberId),
    })),
    replies: parentId === null ? toSummary(workspace, id, chatId, readerId) : null,
    ...toShared(workspace, item),
    ...(changedMemberIds && { action, members: toPersons(workspace, changedMemberIds) }),
  };
}

export function toChat(workspace: WorkspaceData, chat: ChatRecord, readerId: string): V2Chat {
  const { id, type, createdAt, name, description, visibilityStatus, ownerId, memberIds } = chat;
  // Replies are left out, so they affect neither the last message nor the unread count: two unread
  // messages and three unread replies give 2. `toUnreadEntries` reports the replies.
  const own = getItems(workspace, id).filter((item) => item.parentId === null);
  const last = own.findLast((item) => item.type !== 'DELETED_THREAD_PARENT');
  const isArchived = chat.archivedBy.has(readerId);
  // Archived and muted are states of the reader, not of the chat. Outside groups, `participant` is
  // the other member, or the reader if there is nobody else.
  return {
    id,
    type,
    createdAt,
    name,
    description,
    members: memberIds.map((memberId) => {
      const { globalId, isDeleted } = toTeamchatUser(workspace, memberId);
      return { id: memberId, globalId, isDeleted };
    }),
    status: isArchived ? 'ARCHIVED' : 'OPEN',
    notificationStatus: chat.mutedBy.has(readerId) ? 'MUTED' : 'ENABLED',
    unreadMessageCount: own.filter((item) => item.unreadBy.has(readerId)).length,
    isDeleted: false,
    isArchived,
    ...(type === 'GROUP'
      ? {
          visibilityStatus: visibilityStatus ?? 'CLOSED',
          owner: ownerId === null ? undefined : toTeamchatUser(workspace, ownerId),
        }
      : {
          participant: toTeamchatUser(workspace, memberIds.find((memberId) => memberId !== readerId) ?? readerId),
          lastMessage: last ? toTimelineItem(workspace, last, readerId) : null,
        }),
  };
}

export function toThread(workspace: WorkspaceData, parent: ChatItem, readerId: string): TeamchatThread {
  const replies = getReplies(getItems(workspace, parent.chatId), parent.id);
  const chat = workspace.chats.get(parent.chatId);
  // Of five replies, `lastMessages` holds the fifth, fourth and third, in this order. `slice`
  // makes a copy, so `reverse` leaves `replies` as it is. The counts cover all replies but not the
  // first message.
  return {
    parentMessage: toTimelineItem(workspace, parent, readerId),
    lastMessages: replies
      .slice(-3)
      .reverse()
      .map((reply) => toTimelineItem(workspace, reply, readerId)),
    chat: { type: chat?.type ?? 'GROUP', name: chat?.name ?? null },
    replyCounts: replies.length,
    newMessageCount: replies.filter((reply) => reply.unreadBy.has(readerId)).length,
  };
}

/** One entry for the chat itself and one for each of its threads, if they have unread items. */
export function toUnreadEntries(workspace: WorkspaceData, chat: ChatRecord, readerId: string): UnreadChatEntry[] {
  const unread = getItems(workspace, chat.id).filter((item) => item.unreadBy.has(readerId));
  const counts = new Map<string | null, number>();
  // The key null stands for the chat itself. Unread items with the parents null, "t1" and "t1"
  // give 1 for the chat and 2 for the thread. A thread's first message counts for the chat.
  for (const { parentId } of unread) counts.set(parentId, (counts.get(parentId) ?? 0) + 1);
  return [...counts].map(([threadId, unreadMessageCount]) =>
    threadId === null
      ? { type: chat.type, chatId: chat.id, unreadMessageCount }
      : { type: 'THREAD', threadId, unreadMessageCount },
  );
}
