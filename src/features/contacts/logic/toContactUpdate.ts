/*
 * Folds the patches of the edit form into the contact from left to right, so a later patch works
 * on what the earlier ones left. Each step returns a copy, and the contact passed in stays
 * unchanged. A patch that fits no case is skipped.
 */
import type { ContactAttributeValue, ContactUpdatePatch } from '@/model/contact';
import { getDisplayName } from '@/model/names';
import type { CustomerContact } from '../state/types';

function apply(contact: Partial<CustomerContact>, { id, type, data }: ContactUpdatePatch): Partial<CustomerContact> {
  const value = data.value as string | undefined;
  if (id === 'FIRST_NAME' || id === 'LAST_NAME') {
    const named = { ...contact, [id === 'FIRST_NAME' ? 'firstName' : 'lastName']: value };
    // Built from both names: a patch for the first name takes the last name from the contact as
    // changed so far.
    return { ...named, displayName: getDisplayName(named.firstName, named.lastName) };
  }
  if (id === 'GENDER') return { ...contact, gender: value as CustomerContact['gender'] };
  if (type === 'ATTRIBUTE' && contact.attributes) {
    const next = { attributeId: id, ...data } as ContactAttributeValue;
    // A known attribute keeps its other fields and takes just the new value.
    const isKnown = contact.attributes.some(({ attributeId }) => attributeId === id);
    return {
      ...contact,
      attributes: isKnown
        ? contact.attributes.map((one) => (one.attributeId === id ? { ...one, value: next.value } : one))
        : [...contact.attributes, next],
    };
  }
  if (type === 'HANDLE' && contact.handles)
    return {
      ...contact,
      handles: contact.handles.map((handle) => {
        // A patch without an id matches no handle, so a newly typed address is not added here.
        if (handle.id !== id) return handle;
        if (handle.type === 'MAIL') return { ...handle, email: data.email as string };
        return handle.type === 'PHONE' ? { ...handle, phone: data.phone as string } : handle;
      }),
    };
  return contact;
}

/** The contact after the changes of the edit form. Without changes an empty object. */
export const toContactUpdate = (changes: ContactUpdatePatch[], contact: Partial<CustomerContact>) =>
  changes.length > 0 ? changes.reduce(apply, contact) : {};
