import { isEqual } from '@/core/helpers/isEqual';
import type { Contact, ContactUpdatePatch } from '@/model/contact';
import type { ContactAttributeRow } from '../state/types';
import { toEditContactForm } from './contactForm';
import { isEmailAddress } from './isEmailAddress';
import { isPossiblePhone, toSentPhone } from './phoneField';

export type FormValue = string | string[] | undefined;

/** What the user has changed, by the field's id. */
export type Edits = Readonly<Record<string, FormValue>>;

export type FormField = {
  /** Stays the same while the contact changes under the form, so that nothing typed is lost. */
  id: string;
  row: ContactAttributeRow;
  label: string;
  value: FormValue;
  isChanged: boolean;
  /** The change that a save sends. */
  patch: ContactUpdatePatch;
};

const getMember = ({ type, data }: ContactUpdatePatch) =>
  type !== 'HANDLE' ? 'value' : data.type === 'PHONE' ? 'phone' : 'email';

/** How a value is sent. Of what means the same there is one form; nothing chosen and nothing typed are both empty. */
function toSent(value: FormValue, member: string): FormValue {
  if (Array.isArray(value)) return value.length > 0 ? value.toSorted() : '';
  if (member === 'phone') return toSentPhone(value ?? '');
  return (member === 'email' ? value?.trim() : value) ?? '';
}

/** The fields of the form, in a group for each attribute: the contact as it is, with the edits laid over it. */
export function getFormFields(
  groups: ContactAttributeRow[][],
  contact: Partial<Contact> | undefined,
  edits: Edits,
): FormField[][] {
  const patches = toEditContactForm(groups, contact);
  const toField = (row: ContactAttributeRow, index: number): FormField[] => {
    const key = `${row.id}-${index}`;
    const patch = patches[key];
    if (!patch) return [];
    const member = getMember(patch);
    const id = patch.id ?? key;
    const before = patch.data[member] as FormValue;
    const value = id in edits ? edits[id] : before;
    const isChanged = !isEqual(toSent(value, member), toSent(before, member));
    const sent = value === undefined ? undefined : toSent(value, member);
    return [
      {
        id,
        row,
        label: patch.placeholder ?? '',
        value,
        isChanged,
        patch: { ...patch, data: { ...patch.data, [member]: Array.isArray(value) ? value : sent } },
      },
    ];
  };
  return groups.map((group) => group.flatMap(toField));
}

/** What is wrong with an address. An empty one is none, and what the user has not touched is not held against them. */
export function getProblem({ isChanged, patch }: FormField): 'invalidNumber' | 'invalidEmail' | undefined {
  const { phone, email } = patch.data as { phone?: string; email?: string };
  if (!isChanged) return;
  if (phone && !isPossiblePhone(phone)) return 'invalidNumber';
  if (email && !isEmailAddress(email)) return 'invalidEmail';
}

/** What a save has to send: new addresses, those that were emptied, and all other changes. */
export function planSave(fields: FormField[]) {
  const changed = fields.filter(({ isChanged }) => isChanged);
  const isEmptied = ({ patch }: FormField) => patch.type === 'HANDLE' && !patch.data[getMember(patch)];
  return {
    added: changed.filter(({ patch }) => !patch.id),
    emptied: changed.filter((field) => field.patch.id && isEmptied(field)),
    updated: changed.filter((field) => field.patch.id && !isEmptied(field)),
  };
}
