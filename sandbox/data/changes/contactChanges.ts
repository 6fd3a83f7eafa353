import type { ContactHandle } from '../../../src/model/contact';
import { toContact } from '../contacts';
import type { ContactRecord, WorkspaceData, World } from '../world';
import type { Change } from './Change';
import { deleteConversations } from './conversationChanges';

/** The event contains the contact in two parts, both with its id, because clients look for it in either. */
export function tellContact(workspace: WorkspaceData, contact: ContactRecord): Change {
  const { id, handles, attributes, ...rest } = toContact(workspace, contact);
  const payload = { contact: { id, ...rest }, contactDetails: { id, handles, attributes } };
  return { events: [{ event: 'v1:contact.updated', payload, to: { kind: 'workspace' } }] };
}

export type Address = { type: 'PHONE'; phone: string } | { type: 'MAIL'; email: string };

export function findByAddress(workspace: WorkspaceData, address: Address): ContactRecord | undefined {
  const isSame = (handle: ContactHandle) =>
    address.type === 'PHONE'
      ? handle.phone === address.phone
      : handle.email?.toLowerCase() === address.email.toLowerCase();
  return [...workspace.contacts.values()].find((contact) => contact.handles.some(isSame));
}

export function addAddress(world: World, contact: ContactRecord, address: Address, primary: boolean): void {
  if (primary) for (const handle of contact.handles) if (handle.type === address.type) handle.primary = false;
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
  for (const address of addresses) addAddress(world, contact, address, true);
  workspace.contacts.set(contact.id, contact);
  return contact;
}

/** Deletes contacts with their conversations. */
export function deleteContacts(workspace: WorkspaceData, ids: readonly string[]): void {
  const conversations = [...workspace.conversations.values()].filter((one) => ids.includes(one.contactId));
  deleteConversations(
    workspace,
    conversations.map((one) => one.id),
  );
  for (const id of ids) workspace.contacts.delete(id);
}
