import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import type { Contact } from '@/model/contact';
import type { ContactAttribute } from '../state/types';

/** These attributes are fields of the contact itself, not attribute values. */
const BUILT_IN_CONTACT_ATTRIBUTES: readonly string[] = [
  'builtin-gender',
  'builtin-firstName',
  'builtin-lastName',
  'builtin-mail',
  'builtin-phone',
  'builtin-igHandle',
];

/** The attributes that the edit form shows if the workspace has chosen none. */
export const BUILT_IN_CONTACT_ATTRIBUTES_DATA: ContactAttribute[] = [
  'builtin-mail',
  'builtin-gender',
  'builtin-lastName',
  'builtin-phone',
  'builtin-firstName',
].map((id) => ({ id, type: 'BUILTIN', position: 0, pinned: false }));

export const isBuiltIn = (id: string) => BUILT_IN_CONTACT_ATTRIBUTES.includes(id);

/** Whether the attribute is a phone number or e-mail address. A contact can have several of each. */
export const isAddress = (id: string) => id === 'builtin-phone' || id === 'builtin-mail';

/** The label of a built-in attribute that the workspace has not named. */
export function getAttributeTranslationById(id: string): string {
  const { gender, firstName, lastName, email, phone } = getTranslator().contactProfile.editProfile;
  const labels = new Map([
    ['builtin-gender', gender],
    ['builtin-firstName', firstName],
    ['builtin-lastName', lastName],
    ['builtin-mail', email],
    ['builtin-phone', phone],
  ]);
  return labels.get(id)?.() ?? '';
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
