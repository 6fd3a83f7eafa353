/*
 * Registers the endpoints that read, create, import, change and delete contacts and their
 * addresses. A handler that names an existing contact looks it up through `findContact`, which
 * refuses an unknown id with 404, and input is checked before the change functions write to the
 * workspace. Changes to an existing contact end with `announceContact`, while the handlers for
 * creating and deleting make no such call themselves.
 */
import { maySeeConversation } from '../data/access';
import { announce } from '../data/changes/Change';
import {
  type Address,
  addAddress,
  addContact,
  deleteContacts,
  deleteHandles,
  findByAddress,
  tellContact,
} from '../data/changes/contactChanges';
import { getConversationsOf, toContact } from '../data/contacts';
import { toInboxReference } from '../data/toInboxReference';
import type { ContactRecord } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { records } from '../server/reader';
import { readAddresses, refuseKnown, toMail, toPhone } from './addresses';
import { applyContactChange } from './applyContactChange';
import { findContact } from './find';

export const contacts: Endpoints = (api) => {
  // Call this after the record has been changed, because the announcement is built from the
  // contact as it is passed in.
  const announceContact = ({ workspace }: Call, contact: ContactRecord) =>
    announce(api, workspace, tellContact(workspace, contact));

  // Clients name the contact in the query as well.
  api.get('/v5/contacts/:id', (call) =>
    toContact(
      call.workspace,
      findContact(call, call.query.text('contactId') ?? call.params.id),
      call.member,
      call.query.number('amountOfRecentConversations', 5),
    ),
  );

  api.get('/v2/contacts/:id/details', (call) =>
    toContact(call.workspace, findContact(call, call.params.id), call.member),
  );

  // Conversations the member may not see are left out silently, whereas naming one directly
  // through `findConversation` is refused with 403.
  api.get('/v3/contacts/:id/conversations', (call) => {
    const { workspace, member, params } = call;
    return getConversationsOf(workspace, findContact(call, params.id).id)
      .filter((record) => maySeeConversation(member, record))
      .map(({ id, type, mailSubject, inboxId }) => ({
        id,
        type,
        mailSubject,
        inbox: toInboxReference(workspace, inboxId),
      }));
  });

  api.post('/v1/contacts', (call) => {
    const { fields, workspace, member } = call;
    const firstName = fields.text('firstName');
    const lastName = fields.text('lastName');
    const addresses = readAddresses(fields);
    if (addresses.length === 0) throw new Refusal(400, 'A contact needs an "email" or a "phoneNumber"');
    // Every address is checked before `addContact` runs, so a refusal at the second address leaves
    // no contact with only the first.
    for (const address of addresses) refuseKnown(call, address);
    return toContact(workspace, addContact(api.world, workspace, { firstName, lastName, addresses }), member);
  });

  api.post('/v2/contact-uploads/mobile', (call) => {
    const { fields, workspace } = call;
    // The whole upload is read before the first write, so an unreadable entry stops the import
    // before any contact has changed.
    const uploaded = fields.records('contacts').map((entry) => ({
      firstName: entry.textOrNull('firstName') ?? '',
      lastName: entry.textOrNull('lastName') ?? '',
      addresses: readAddresses(entry),
    }));
    for (const entry of uploaded) {
      // The first address that already belongs to a contact decides which one is updated. If the
      // others belong to a different contact, that contact stays as it is.
      const known = entry.addresses.map((address) => findByAddress(workspace, address)).find(Boolean);
      if (!known) {
        addContact(api.world, workspace, entry);
        continue;
      }
      // A name missing from the upload was read as an empty string, so `||` keeps the stored one:
      // first name "Anna" without a last name turns "Ann Berg" into "Anna Berg".
      known.firstName = entry.firstName || known.firstName;
      known.lastName = entry.lastName || known.lastName;
      // Addresses that some contact already has are skipped, so the import does not give one
      // address to two contacts. The `false` is the argument that carries the "primary" flag when
      // a single handle is added.
      for (const address of entry.addresses)
        if (!findByAddress(workspace, address)) addAddress(api.world, known, address, false);
      announceContact(call, known);
    }
    return undefined;
  });

  api.patch('/v1/contacts/:id', (call) => {
    const contact = findContact(call, call.params.id);
    // Apply the changes to a copy first, so that one wrong change prevents all.
    const changes = records(call.body);
    // The clone is deep, so the trial run cannot touch the handles of the stored contact. Changes
    // run in order on the same target, so a later one sees the result of an earlier one.
    for (const target of [structuredClone(contact), contact])
      for (const change of changes) applyContactChange(call, target, change);
    // An empty list of changes is accepted and returns the contact without an announcement.
    if (changes.length > 0) announceContact(call, contact);
    return toContact(call.workspace, contact, call.member);
  });

  api.put('/v2/contacts/deleted', (call) => {
    // All ids are resolved before anything is deleted, so one unknown id refuses the whole
    // request.
    const found = call.fields.texts('ids').map((id) => findContact(call, id));
    deleteContacts(call.workspace, found);
    return undefined;
  });

  api.post('/v1/contacts/:id/contact-handles', (call) => {
    const { fields, params } = call;
    const contact = findContact(call, params.id);
    const address: Address =
      fields.oneOf('type', ['PHONE', 'MAIL']) === 'PHONE'
        ? { type: 'PHONE', phone: toPhone(fields.text('phone')) }
        : { type: 'MAIL', email: toMail(fields.text('email')) };
    refuseKnown(call, address);
    // "primary" is optional: `has` is asked first, so the flag is read only if it was sent and
    // counts as false otherwise.
    addAddress(api.world, contact, address, fields.has('primary') && fields.flag('primary'));
    announceContact(call, contact);
    return undefined;
  });

  api.put('/v1/contacts/:id/contact-handles/deleted', (call) => {
    const contact = findContact(call, call.params.id);
    const ids = call.fields.texts('handleIds');
    const unknown = ids.find((id) => !contact.handles.some((handle) => handle.id === id));
    if (unknown) throw new Refusal(404, `This contact has no handle "${unknown}"`);
    // One handle with a conversation blocks the whole request. Both checks come before
    // `deleteHandles`, so either all named handles go or none.
    if (contact.handles.some((handle) => ids.includes(handle.id) && handle.hasConversation))
      throw new Refusal(409, 'An address with a conversation cannot be removed');
    deleteHandles(call.workspace, contact, ids);
    announceContact(call, contact);
    return undefined;
  });
};
