import type { Contact, ContactUpdatePatch } from '@/model/contact';
import type { ContactAttributeRow } from '../state/types';
import { getNonParsedAttributeValue } from './attributeValues';
import { getAttributeTranslationById, getBuiltIn } from './builtInAttributes';

function toPatch(row: ContactAttributeRow, contact?: Partial<Contact>): ContactUpdatePatch {
  const { id, name, handleId } = row;
  const value = getNonParsedAttributeValue(row, contact);
  const placeholder = name || getAttributeTranslationById(id);
  const builtIn = getBuiltIn(id);
  if (!builtIn) return { id, type: 'ATTRIBUTE', data: { value, type: row.type }, initial: row, placeholder };
  const { address, patchId = id } = builtIn;
  if (!address) return { id: patchId, type: 'DEFAULT', data: { value }, placeholder };
  const data = { [address.field]: value, type: address.type };
  // Without an id the platform adds the phone number or e-mail address; with one it changes it.
  return { ...(handleId && { id: handleId }), type: 'HANDLE', data, placeholder };
}

/** The first values of the edit form. The keys are the attribute's id and the index in its group: "builtin-phone-1". */
export const toEditContactForm = (
  groups: ContactAttributeRow[][],
  contact?: Partial<Contact>,
): Record<string, ContactUpdatePatch> =>
  Object.fromEntries(
    groups.flatMap((group) => group.map((row, index) => [`${row.id}-${index}`, toPatch(row, contact)])),
  );
