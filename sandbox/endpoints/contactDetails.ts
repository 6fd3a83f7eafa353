/*
 * Serves the attributes, display preferences and lists that contacts use, and adds contacts to a
 * list or removes them. Membership is stored on the contacts, in `listIds`, so the size of a list
 * is counted for each answer, and a change of a list is a change of its contacts.
 */
import { BatchedOperation } from '../../src/model/batchedOperation';
import { announce } from '../data/changes/Change';
import { changeLists } from '../data/changes/contactChanges';
import type { Endpoints } from '../server/api';
import { find, findContact } from './find';

const attributeTypes = ['BUILTIN', 'TEXT', 'NUMBER', 'DATEONLY', 'DATETIME', 'SINGLE_SELECT', 'MULTI_SELECT'] as const;

export const contactDetails: Endpoints = (api) => {
  api.get('/v2/contact-attributes', ({ workspace, query }) => {
    const types = query.listOf('types', attributeTypes);
    const origins = query.listOf('originTypes', ['CUSTOM', 'HUBSPOT']);
    // An empty filter lets everything through. As soon as an origin is asked for, attributes
    // without one are left out.
    return [...workspace.contactAttributes.values()].filter(
      ({ type, origin }) =>
        (types.length === 0 || types.includes(type)) &&
        (origins.length === 0 || (origin && origins.includes(origin.type))),
    );
  });

  api.get('/v1/contact-attributes/display-preferences', ({ workspace }) => workspace.displayPreferences);

  api.get('/v2/contact-lists', ({ workspace }) => {
    const contacts = [...workspace.contacts.values()];
    return [...workspace.contactLists.values()].map((list) => ({
      ...list,
      amountContacts: contacts.filter((contact) => contact.listIds.includes(list.id)).length,
    }));
  });

  api.post('/v1/contact-lists/:id/contacts', (call) => {
    const { workspace, fields, params } = call;
    const { id } = find(workspace.contactLists, params.id, 'contact list');
    const operation = fields.oneOf('operation', [BatchedOperation.add, BatchedOperation.remove]);
    for (const contact of fields.texts('contactIds').map((contactId) => findContact(call, contactId))) {
      // Taking the id out first prevents duplicates: adding "a" to ["a", "b"] gives ["b", "a"].
      const others = contact.listIds.filter((one) => one !== id);
      announce(api, workspace, changeLists(workspace, contact, operation === 'ADD' ? [...others, id] : others));
    }
    return undefined;
  });
};
