import { isEqual } from '@/core/helpers/isEqual';
import type { Contact, ContactUpdatePatch } from '@/model/contact';
import { isEmailAddress } from '@/model/isEmailAddress';
import type { ContactAttributeRow, Edits, FormValue } from '../state/types';
import { getBuiltIn } from './builtInAttributes';
import { isPossiblePhone, toSentPhone } from './phoneField';
import { withoutInvisible } from './phoneText';
import { toEditContactForm } from './toEditContactForm';

export type FormField = {
  /** Must stay the same when the contact changes: the typed values are stored by this id. */
  id: string;
  row: ContactAttributeRow;
  label: string;
  value: FormValue;
  isChanged: boolean;
  /** The change to send when the form is saved. */
  patch: ContactUpdatePatch;
};

/** The member of the change's `data` that contains the value. */
function getMember({ type, data }: ContactUpdatePatch) {
  if (type !== 'HANDLE') return 'value';
  return data.type === 'PHONE' ? 'phone' : 'email';
}

/** Such as "1.234.567", where the separator is repeated. */
const MILLIONS = /^-?\d{1,3}([.,])\d{3}(\1\d{3})+$/;
/** Such as "1.234,56", where the other separator follows. */
const THOUSANDS_WITH_DECIMALS = /^-?\d{1,3}([.,])\d{3}(\1\d{3})*(?!\1)[.,]\d+$/;
/** Such as "1,234": a thousand and more, or a bit more than one. */
const AMBIGUOUS = /^-?[1-9]\d{0,2},\d{3}$/;

/**
 * Many keyboards have only a comma for decimals, and the platform accepts only a point. It refuses an ambiguous number,
 * which is sent as typed, and the user corrects it. It takes the point in "1.234" for that of decimals.
 */
function toSentNumber(text: string): string {
  const typed = text.trim();
  if (AMBIGUOUS.test(typed)) return typed;
  const [, separator] = MILLIONS.exec(typed) ?? THOUSANDS_WITH_DECIMALS.exec(typed) ?? [];
  const plain = separator ? typed.replaceAll(separator, '') : typed;
  return plain.replace(/^(-?\d*),(\d+)$/, '$1.$2');
}

/** The value as it is sent. Equal values get the same form, so that they can be compared: an empty choice is ''. */
function toSent(value: FormValue, member: string, type: ContactAttributeRow['type']): FormValue {
  if (Array.isArray(value)) return value.length > 0 ? value.toSorted() : '';
  if (type === 'NUMBER') return toSentNumber(value ?? '');
  if (member === 'phone') return toSentPhone(value ?? '');
  return (member === 'email' ? withoutInvisible(value ?? '').trim() : value) ?? '';
}

/**
 * Adds the field in which a first phone number or e-mail address was typed, if the contact has got another one
 * meanwhile. It goes when the contact has the typed one too.
 */
function withTypedAddress(group: ContactAttributeRow[], edits: Edits): ContactAttributeRow[] {
  const [first] = group;
  if (!first?.handleId) return group;
  const member = getBuiltIn(first.id)?.address?.field ?? 'email';
  const toComparable = (value: FormValue) => String(toSent(value, member, first.type)).toLowerCase();
  const typed = toComparable(edits[first.id]);
  if (!typed || group.some(({ value }) => toComparable(value) === typed)) return group;
  return [...group, { ...first, value: '', hasConversation: false, handleId: undefined }];
}

/** The fields of the form, grouped by attribute. They have the user's edits, and otherwise the contact's values. */
export function getFormFields(
  groups: ContactAttributeRow[][],
  contact: Partial<Contact> | undefined,
  edits: Edits,
): FormField[][] {
  const shown = groups.map((group) => withTypedAddress(group, edits));
  const patches = toEditContactForm(shown, contact);
  const toField = (row: ContactAttributeRow, index: number): FormField[] => {
    const patch = patches[`${row.id}-${index}`];
    if (!patch) return [];
    const member = getMember(patch);
    // Only one field of an attribute can be for a new address.
    const id = patch.id ?? row.id;
    const before = patch.data[member] as FormValue;
    const value = id in edits ? edits[id] : before;
    const isChanged = !isEqual(toSent(value, member, row.type), toSent(before, member, row.type));
    // Phone keyboards add a space after a completed word. `isChanged` counts it, so that a stored one can be removed.
    const sent = Array.isArray(value) || value === undefined ? value : String(toSent(value, member, row.type)).trim();
    return [
      {
        id,
        row,
        label: patch.placeholder ?? '',
        value,
        isChanged,
        patch: { ...patch, data: { ...patch.data, [member]: sent } },
      },
    ];
  };
  return shown.map((group) => group.flatMap(toField));
}

/** The problem with a phone number or e-mail address. Empty and unchanged values are never a problem. */
export function getProblem({ isChanged, patch }: FormField): 'invalidNumber' | 'invalidEmail' | undefined {
  const { phone, email } = patch.data as { phone?: string; email?: string };
  if (!isChanged) return;
  if (phone && !isPossiblePhone(phone)) return 'invalidNumber';
  if (email && !isEmailAddress(email)) return 'invalidEmail';
}

/** Splits the changed fields into added addresses, emptied ones and all other changes: each kind has its own request. */
export function planSave(fields: FormField[]) {
  const changed = fields.filter(({ isChanged }) => isChanged);
  const isEmptied = ({ patch }: FormField) => patch.type === 'HANDLE' && !patch.data[getMember(patch)];
  return {
    added: changed.filter(({ patch }) => !patch.id),
    emptied: changed.filter((field) => field.patch.id && isEmptied(field)),
    updated: changed.filter((field) => field.patch.id && !isEmptied(field)),
  };
}
