/*
 * Turns the workspace's data into flat records, with one generator per collection, for a text
 * search to scan. The generators read the workspace's maps while they are iterated, so there is no
 * index to keep up to date. Messages, notes and attachments go through two shared walkers, which
 * leave out the conversations and chats that the member may not see. Contacts and users are
 * yielded without such a check. Dates become milliseconds in `timestamp`, by which `runSearch`
 * puts the newer of two equally good hits first.
 */
import { getDisplayName } from '../../../src/model/names';
import { maySeeConversation } from '../../data/access';
import { getNameOrAddress, toAddress } from '../../data/contacts';
import { getEntries, isMessage } from '../../data/messages';
import type { ChatItem, ChatRecord, ContactRecord, SandboxMember, WorkspaceData } from '../../data/world';

/** A searchable record. Times are in milliseconds. */
export type SearchRecord = { id: string; timestamp?: number } & Record<string, unknown>;
type Collect = (workspace: WorkspaceData, member: SandboxMember) => Iterable<SearchRecord>;

/**
 * An attribute whose definition is not in the workspace gives an empty list, so `flatMap` drops
 * it.
 */
function toNamedValues(workspace: WorkspaceData, contact: ContactRecord) {
  return contact.attributes.flatMap(({ attributeId, value }) => {
    const attribute = workspace.contactAttributes.get(attributeId);
    // A value can be single or a list, and `[value].flat()` makes a list of both. Ids of options
    // become their texts, and anything else stays as it is. With the options a = Red and b = Blue,
    // `['a', 'b']` gives "Red, Blue", while "x" stays "x".
    const shown = [value].flat().map((one) => attribute?.options?.find(({ id }) => id === one)?.value ?? String(one));
    return attribute ? [{ name: attribute.name, value: shown.join(', ') }] : [];
  });
}

/** The contact's fields in each of their messages, so that a search for the contact also finds the messages. */
function toPerson(workspace: WorkspaceData, contactId: string) {
  const contact = workspace.contacts.get(contactId);
  // A message of an unknown contact is still yielded, just without these fields.
  if (!contact) return {};
  // Takes the first handle of a type, so a second mail address of the contact is not part of the
  // message records.
  const handle = (type: string) => contact.handles.find((one) => one.type === type);
  return {
    firstName: contact.firstName,
    lastName: contact.lastName,
    email: handle('MAIL')?.email,
    phoneNumber: handle('PHONE')?.phone,
    instagramUsername: handle('INSTAGRAM')?.username,
    attributes: toNamedValues(workspace, contact),
  };
}

/**
 * Access is decided once per conversation, before its entries are read. Entries of all kinds come
 * out, so callers pick messages or notes themselves.
 */
function* eachEntry(workspace: WorkspaceData, member: SandboxMember) {
  for (const conversation of workspace.conversations.values())
    if (maySeeConversation(member, conversation))
      for (const entry of getEntries(workspace, conversation.id)) yield { conversation, entry };
}

function* eachChatItem(
  workspace: WorkspaceData,
  member: SandboxMember,
): Iterable<{ chat: ChatRecord; item: ChatItem }> {
  // Membership alone counts here. The messages of a public group stay hidden from those who have
  // not joined it, although `tc_groups` lists the group for them.
  for (const chat of workspace.chats.values())
    if (chat.memberIds.includes(member.id))
      for (const item of workspace.chatItems.get(chat.id) ?? []) yield { chat, item };
}

/** The collections of the search service, with the records that this member may see. */
export const collections: Record<string, Collect> = {
  *cs_messages(workspace, member) {
    // Lives for one search, so that a contact with many messages is converted once. Those messages
    // share one object, so a reader must not change it.
    const people = new Map<string, object>();
    for (const { conversation, entry } of eachEntry(workspace, member)) {
      if (!isMessage(entry)) continue;
      const { contactId } = conversation;
      const contact = people.get(contactId) ?? toPerson(workspace, contactId);
      people.set(contactId, contact);
      // Mails have their body in `text` and others in `payload`. Both are yielded as `payload`, so
      // one field name searches either kind.
      yield {
        id: entry.id,
        conversationId: conversation.id,
        conversationType: conversation.type,
        timestamp: Date.parse(entry.timestamp),
        payload: entry.timelineType === 'MAIL' ? entry.text : entry.payload,
        messageSubject: entry.timelineType === 'MAIL' ? entry.subject : undefined,
        contact,
      };
    }
  },

  *cs_notes(workspace, member) {
    for (const { conversation, entry } of eachEntry(workspace, member))
      if (entry.timelineType === 'NOTE') {
        const { noteId: id, content: payload, timestamp } = entry;
        yield { id, payload, conversationId: conversation.id, timestamp: Date.parse(timestamp) };
      }
  },

  *cs_attachments(workspace, member) {
    for (const { conversation, entry } of eachEntry(workspace, member)) {
      if (!isMessage(entry)) continue;
      const timestamp = Date.parse(entry.timestamp);
      // `timestamp` is what the search sorts by, and `messageTimestamp` repeats it for the reader
      // of the result. A message with two files gives two records with the same times.
      const common = { messageId: entry.id, conversationId: conversation.id, messageTimestamp: timestamp, timestamp };
      for (const { id, fileName } of entry.attachments ?? []) yield { id, name: fileName, ...common };
    }
  },

  *cs_contacts(workspace) {
    for (const contact of workspace.contacts.values())
      yield {
        id: contact.id,
        displayName: getNameOrAddress(contact),
        handles: contact.handles.map((handle) => ({ name: handle.type, value: toAddress(handle) })),
        attributes: toNamedValues(workspace, contact),
      };
  },

  *tc_users(workspace) {
    for (const { id, firstName, lastName } of workspace.members.values()) yield { id, firstName, lastName };
  },

  *tc_groups(workspace, member) {
    // Chats of other types are left out even for their own members.
    for (const { id, type, name, visibilityStatus, memberIds } of workspace.chats.values())
      if (type === 'GROUP' && (visibilityStatus === 'PUBLIC' || memberIds.includes(member.id)))
        yield { id, name, groupType: visibilityStatus, accessibleToUserIds: memberIds };
  },

  *tc_messages(workspace, member) {
    for (const { chat, item } of eachChatItem(workspace, member)) {
      // An item without text has nothing to search, but its files still appear in
      // `tc_attachments`.
      if (!item.text) continue;
      // If the author is not among the members, the name is undefined and the id remains.
      const author = workspace.members.get(item.authorId);
      yield {
        id: item.id,
        payload: item.text,
        chatId: chat.id,
        threadId: item.parentId,
        messageSenderId: item.authorId,
        messageSenderName: author && getDisplayName(author.firstName, author.lastName),
        timestamp: Date.parse(item.createdAt),
      };
    }
  },

  *tc_attachments(workspace, member) {
    for (const { chat, item } of eachChatItem(workspace, member))
      for (const id of item.fileIds) {
        const { name } = workspace.files.get(id) ?? {};
        const timestamp = Date.parse(item.createdAt);
        yield { id, name, messageId: item.id, chatId: chat.id, threadId: item.parentId, timestamp };
      }
  },
};
