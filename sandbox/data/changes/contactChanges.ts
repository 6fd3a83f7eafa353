/*
 * Finds, adds, changes and deletes contacts directly in the data of the workspace. Functions that
 * return a `Change` leave the sending to the caller; adding and deleting return no events at all.
 * Deletion goes from the conversations to the addresses and then to the contact, so that each step
 * still finds what it looks up.
 */
import type { ContactHandle } from '../../../src/model/contact';
import { getConversationsOf, toContact, toContactLists } from '../contacts';
import type { ContactRecord, SandboxMember, WorkspaceData, World } from '../world';
import type { Change } from './Change';
import { deleteConversations } from './conversationChanges';

/** The event contains the contact in two parts, both with its id, because clients look for it in either. */
export function tellContact(workspace: WorkspaceData, contact: ContactRecord): Change {
  // A function instead of an object, because `toContact` takes the receiver into account.
  const payload = (receiver: SandboxMember) => {
    const { id, handles, attributes, ...rest } = toContact(workspace, contact, receiver);
    return { contact: { id, ...rest }, contactDetails: { id, handles, attributes } };
  };
  return { events: [{ event: 'v1:contact.updated', payload, to: { kind: 'workspace' } }] };
}

export function changeLists(workspace: WorkspaceData, contact: ContactRecord, listIds: string[]): Change {
  // Replaces the whole list, so callers must also pass the ids that are to stay.
  contact.listIds = listIds;
  const payload = { contactId: contact.id, contactLists: toContactLists(workspace, listIds) };
  return { events: [{ event: 'v1:contact.lists.updated', payload, to: { kind: 'workspace' } }] };
}

/**
 * The `type` is also that of the handle, since `addAddress` copies all fields of the address into
 * it.
 */
export type Address = { type: 'PHONE'; phone: string } | { type: 'MAIL'; email: string };

/**
 * Mail addresses match regardless of upper and lower case, phone numbers only if they are written
 * identically. If several contacts share an address, the one added to the map first is returned.
 */
export function findByAddress(workspace: WorkspaceData, address: Address): ContactRecord | undefined {
  const isSame = (handle: ContactHandle) =>
    address.type === 'PHONE'
      ? handle.phone === address.phone
      : handle.email?.toLowerCase() === address.email.toLowerCase();
  return [...workspace.contacts.values()].find((contact) => contact.handles.some(isSame));
}

export function addAddress(world: World, contact: ContactRecord, address: Address, primary: boolean): void {
  // Runs before the new handle is added and touches only handles of the same type: a new primary
  // phone number leaves the primary mail address as it is.
  if (primary) for (const handle of contact.handles) if (handle.type === address.type) handle.primary = false;
  // The address is spread last, so that its phone or email replaces the null above. In front, it
  // would be overwritten.
  contact.handles.push({
    id: world.nextId('handle'),
    contactId: contact.id,
    phone: null,
    email: null,
    username: null,
    hasConversation: false,
    primary,
    ...address,
  });
}

export function addContact(
  world: World,
  workspace: WorkspaceData,
  { firstName, lastName, addresses }: { firstName: string; lastName: string; addresses: Address[] },
): ContactRecord {
  const contact: ContactRecord = {
    id: world.nextId('contact'),
    firstName,
    lastName,
    gender: null,
    profileImageUrl: null,
    handles: [],
    attributes: [],
    listIds: [],
  };
  // Each address is added as primary and takes that from earlier ones of its type. Of two phone
  // numbers and one mail address, the second number and the mail address end up primary.
  for (const address of addresses) addAddress(world, contact, address, true);
  workspace.contacts.set(contact.id, contact);
  return contact;
}

/** Removes addresses of a contact, with the drafts for new conversations there. */
export function deleteHandles(workspace: WorkspaceData, contact: ContactRecord, ids: readonly string[]): void {
  contact.handles = contact.handles.filter((handle) => !ids.includes(handle.id));
  // Drafts whose key names a conversation instead are left to `deleteConversations`. A map may
  // lose entries while it is iterated.
  for (const [draftId, { key }] of workspace.drafts)
    if ('contactHandleId' in key && ids.includes(key.contactHandleId)) workspace.drafts.delete(draftId);
}

/** Deletes contacts with their conversations. */
export function deleteContacts(workspace: WorkspaceData, contacts: readonly ContactRecord[]): void {
  for (const contact of contacts) {
    const conversations = getConversationsOf(workspace, contact.id).map((one) => one.id);
    // Comes first, while `deleteConversations` can still look up the contact and its handles.
    deleteConversations(workspace, conversations);
    const handles = contact.handles.map((handle) => handle.id);
    deleteHandles(workspace, contact, handles);
    workspace.contacts.delete(contact.id);
  }
}
