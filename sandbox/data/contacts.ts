import type { Contact, ContactHandle, RecentConversation } from '../../src/model/contact';
import { getActivityTime } from './lastActivity';
import { getExcerpt, isMessage } from './messages';
import type { ContactRecord, ConversationRecord, WorkspaceData } from './world';

export const toAddress = ({ phone, email, username }: ContactHandle) => phone ?? email ?? username ?? '';

/** Returns the name, or an address if there is no name. */
export function getDisplayName({ firstName, lastName, handles }: ContactRecord): string {
  const name = [firstName, lastName].filter(Boolean).join(' ');
  const [handle] = handles;
  return name || (handle ? toAddress(handle) : '');
}

const getMail = (contact: ContactRecord) => contact.handles.find((handle) => handle.type === 'MAIL')?.email ?? null;

/** The part of a contact that conversations contain. */
export const toContactSummary = (contact: ContactRecord) => ({
  id: contact.id,
  firstName: contact.firstName,
  lastName: contact.lastName,
  displayName: getDisplayName(contact),
  email: getMail(contact),
  gender: contact.gender,
  profileImageUrl: contact.profileImageUrl,
});

export const getConversationsOf = (workspace: WorkspaceData, contactId: string): ConversationRecord[] =>
  [...workspace.conversations.values()]
    .filter((conversation) => conversation.contactId === contactId)
    .sort((a, b) => getActivityTime(b.lastActivity).localeCompare(getActivityTime(a.lastActivity)));

function toRecentConversation(workspace: WorkspaceData, conversation: ConversationRecord): RecentConversation {
  const message = workspace.timelines.get(conversation.id)?.findLast(isMessage);
  const inbox = workspace.inboxes.get(conversation.inboxId);
  return {
    id: conversation.id,
    type: conversation.type,
    inbox: { id: conversation.inboxId, name: inbox?.name ?? '' },
    lastActivity: conversation.lastActivity,
    lastMessagePayload: message ? getExcerpt(message) : null,
    lastMessageActivity: message?.timestamp ?? null,
  };
}

/** The whole contact. `recent`: the maximum number of its conversations. */
export const toContact = (workspace: WorkspaceData, contact: ContactRecord, recent = 5): Contact => ({
  ...toContactSummary(contact),
  handles: contact.handles,
  attributes: contact.attributes,
  lists: contact.listIds.flatMap((id) => workspace.contactLists.get(id) ?? []),
  recentConversations: getConversationsOf(workspace, contact.id)
    .slice(0, recent)
    .map((conversation) => toRecentConversation(workspace, conversation)),
});
