import type { Contact, ContactHandle } from '@/model/contact';
import type { ContactAttribute, ContactAttributeRow } from '../state/types';
import { BUILT_IN_CONTACT_ATTRIBUTES_DATA, getBuiltIn } from './builtInAttributes';

/** One row for each phone number or e-mail address of the contact. `undefined` for all other attributes. */
function getHandleRows(attribute: ContactAttribute, { handles = [] }: Partial<Contact>) {
  const address = getBuiltIn(attribute.id)?.address;
  if (!address) return;
  const toRow = (handle: ContactHandle) => ({
    ...attribute,
    value: handle[address.field] ?? '',
    hasConversation: handle.hasConversation ?? false,
    handleId: handle.id,
  });
  return handles.filter(({ type }) => type === address.type).map(toRow);
}

/** The rows of the profile. */
export function getAttributeWithHandles(
  attributes: ContactAttribute[],
  contact?: Partial<Contact>,
): ContactAttributeRow[] {
  if (!contact) return attributes;
  return attributes.flatMap((attribute) => getHandleRows(attribute, contact) ?? [attribute]);
}

/**
 * The fields of the edit form, grouped by attribute. A contact without a phone number gets an empty field for one, and so
 * does a contact without an e-mail address.
 */
export function getAttributeWithHandlesForContactForm(
  attributes: ContactAttribute[],
  contact?: Partial<Contact>,
): ContactAttributeRow[][] {
  if (!contact) return [];
  const known = attributes.length > 0 ? attributes : BUILT_IN_CONTACT_ATTRIBUTES_DATA;
  return known.map((attribute) => {
    const rows = getHandleRows(attribute, contact);
    if (!rows) return [attribute];
    return rows.length > 0 ? rows : [{ ...attribute, hasConversation: false }];
  });
}
