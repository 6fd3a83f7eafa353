/*
 * Builds the views of a contact that clients receive, from a short summary to the whole contact
 * with its lists and latest conversations. The whole contact extends the summary, so both show the
 * same name and mail address. Its conversations are sorted first, then limited to those the reader
 * may see and only then cut to the wanted number, so hidden ones take no place from visible ones.
 * Nothing here changes the stored data.
 */
import type { Contact, ContactHandle, ContactListReference, RecentConversation } from '../../src/model/contact';
import { getDisplayName } from '../../src/model/names';
import { maySeeConversation } from './access';
import { getActivityMoment } from './lastActivity';
import { getEntries, getExcerpt, isMessage } from './messages';
import { toInboxReference } from './toInboxReference';
import type { ContactRecord, ConversationRecord, SandboxMember, WorkspaceData } from './world';

/**
 * The first value that is not null or undefined wins, so a handle with phone and email gives the
 * phone.
 */
export const toAddress = ({ phone, email, username }: ContactHandle) => phone ?? email ?? username ?? '';

export function getNameOrAddress({ firstName, lastName, handles }: ContactRecord): string {
  const [handle] = handles;
  // An empty name falls back to the first handle, and a contact without handles gives an empty
  // string.
  return getDisplayName(firstName, lastName) || (handle ? toAddress(handle) : '');
}

/**
 * Takes the first mail handle, even if the contact has more.
 */
const getMail = (contact: ContactRecord) => contact.handles.find((handle) => handle.type === 'MAIL')?.email ?? null;

/** The part of a contact that conversations contain. */
export const toContactSummary = (contact: ContactRecord) => ({
  id: contact.id,
  firstName: contact.firstName,
  lastName: contact.lastName,
  displayName: getNameOrAddress(contact),
  email: getMail(contact),
  gender: contact.gender,
  profileImageUrl: contact.profileImageUrl,
});

/**
 * Latest activity first. The values are copied into a new array, so sorting leaves the stored
 * order alone.
 */
export const getConversationsOf = (workspace: WorkspaceData, contactId: string): ConversationRecord[] =>
  [...workspace.conversations.values()]
    .filter((conversation) => conversation.contactId === contactId)
    .sort((a, b) => getActivityMoment(b.lastActivity).localeCompare(getActivityMoment(a.lastActivity)));

function toRecentConversation(workspace: WorkspaceData, conversation: ConversationRecord): RecentConversation {
  // Searches from the end and skips entries that are not messages. Without any message, both
  // fields below are null.
  const message = getEntries(workspace, conversation.id).findLast(isMessage);
  return {
    id: conversation.id,
    type: conversation.type,
    inbox: toInboxReference(workspace, conversation.inboxId),
    lastActivity: conversation.lastActivity,
    lastMessagePayload: message ? getExcerpt(message) : null,
    lastMessageActivity: message?.timestamp ?? null,
  };
}

/**
 * Ids without a stored list drop out, and the others keep their order.
 */
export const toContactLists = (workspace: WorkspaceData, listIds: readonly string[]): ContactListReference[] =>
  listIds.flatMap((id) => workspace.contactLists.get(id) ?? []);

/** The whole contact, with at most `recent` of the conversations that the reader may see. */
export const toContact = (
  workspace: WorkspaceData,
  contact: ContactRecord,
  reader: SandboxMember,
  recent = 5,
): Contact => ({
  ...toContactSummary(contact),
  handles: contact.handles,
  attributes: contact.attributes,
  lists: toContactLists(workspace, contact.listIds),
  recentConversations: getConversationsOf(workspace, contact.id)
    .filter((conversation) => maySeeConversation(reader, conversation))
    .slice(0, recent)
    .map((conversation) => toRecentConversation(workspace, conversation)),
});
