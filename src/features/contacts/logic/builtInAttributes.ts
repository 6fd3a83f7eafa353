import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import type { Contact } from '@/model/contact';
import type { ContactAttribute } from '../state/types';

type Label = 'email' | 'gender' | 'lastName' | 'phone' | 'firstName';
type BuiltIn = {
  label?: Label;
  /** The id with which the platform changes it. */
  patchId?: string;
  /** Set for phone numbers and e-mail addresses. A contact can have several of each. */
  address?: { type: 'PHONE'; field: 'phone' } | { type: 'MAIL'; field: 'email' };
};

/** These attributes are fields of the contact itself, not attribute values. In the order of the edit form. */
const BUILT_IN_CONTACT_ATTRIBUTES = new Map<string, BuiltIn>([
  ['builtin-mail', { label: 'email', address: { type: 'MAIL', field: 'email' } }],
  ['builtin-gender', { label: 'gender', patchId: 'GENDER' }],
  ['builtin-lastName', { label: 'lastName', patchId: 'LAST_NAME' }],
  ['builtin-phone', { label: 'phone', address: { type: 'PHONE', field: 'phone' } }],
  ['builtin-firstName', { label: 'firstName', patchId: 'FIRST_NAME' }],
  // Never shown.
  ['builtin-igHandle', {}],
]);

export const getBuiltIn = (id: string) => BUILT_IN_CONTACT_ATTRIBUTES.get(id);

/** The attributes that the edit form shows if the workspace has chosen none. */
export const BUILT_IN_CONTACT_ATTRIBUTES_DATA: ContactAttribute[] = [...BUILT_IN_CONTACT_ATTRIBUTES]
  .filter(([, { label }]) => label)
  .map(([id]) => ({ id, type: 'BUILTIN', position: 0, pinned: false }));

/** The label of a built-in attribute that the workspace has not named. */
export function getAttributeTranslationById(id: string): string {
  const label = getBuiltIn(id)?.label;
  return label ? getTranslator().contactProfile.editProfile[label]() : '';
}

export function getGenderAttributeOptions({ editProfile }: Translator) {
  const { male, female, diverse } = editProfile;
  return [
    { name: male(), id: 'MALE' },
    { name: female(), id: 'FEMALE' },
    { name: diverse(), id: 'DIVERSE' },
  ];
}

/** Only names. A gender needs a translation, and addresses have rows with a value of their own. */
export function getBuiltInAttributeValue(id: string, contact?: Partial<Contact>): string {
  if (id === 'builtin-firstName') return contact?.firstName ?? '';
  return id === 'builtin-lastName' ? (contact?.lastName ?? '') : '';
}
