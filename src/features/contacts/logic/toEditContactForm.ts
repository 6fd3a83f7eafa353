import type { Contact, ContactUpdatePatch } from '@/model/contact';
import type { ContactAttributeRow } from '../state/types';
import { getNonParsedAttributeValue } from './attributeValues';
import { getAttributeTranslationById, isAddress, isBuiltIn } from './builtInAttributes';

/** The type of the change that the platform expects for an attribute. */
function getContactUpdatePatchType(attributeId: string): ContactUpdatePatch['type'] {
  if (!isBuiltIn(attributeId)) return 'ATTRIBUTE';
  return isAddress(attributeId) ? 'HANDLE' : 'DEFAULT';
}

const patchIds = new Map([
  ['builtin-firstName', 'FIRST_NAME'],
  ['builtin-lastName', 'LAST_NAME'],
  ['builtin-gender', 'GENDER'],
]);
const getContactUpdatePatchId = (attributeId: string) => patchIds.get(attributeId) ?? attributeId;

function toPatch(row: ContactAttributeRow, contact?: Partial<Contact>): ContactUpdatePatch {
  const { id, name, handleId } = row;
  const value = getNonParsedAttributeValue(row, contact);
  const placeholder = name || getAttributeTranslationById(id);
  const type = getContactUpdatePatchType(id);
  if (type === 'DEFAULT') return { id: getContactUpdatePatchId(id), type, data: { value }, placeholder };
  if (type === 'ATTRIBUTE') return { id, type, data: { value, type: row.type }, initial: row, placeholder };
  const data = id === 'builtin-phone' ? { phone: value, type: 'PHONE' } : { email: value, type: 'MAIL' };
  // Without an id the platform adds the phone number or e-mail address; with one it changes it.
  return { ...(handleId && { id: handleId }), type, data, placeholder };
}

/** The first values of the edit form. The keys are the attribute's id and the index in its group: "builtin-phone-1". */
export const toEditContactForm = (
  groups: ContactAttributeRow[][],
  contact?: Partial<Contact>,
): Record<string, ContactUpdatePatch> =>
  Object.fromEntries(
    groups.flatMap((group) => group.map((row, index) => [`${row.id}-${index}`, toPatch(row, contact)])),
  );
