import { formatDate } from '@/core/helpers/dateValue';
import type { Translator } from '@/i18n/Translator';
import type { Contact, ContactAttributeValue } from '@/model/contact';
import type { ContactAttributeRow } from '../state/types';
import { getBuiltIn, getBuiltInAttributeValue, getGenderAttributeOptions } from './builtInAttributes';

type Options = { id: string; value?: string }[];

const findValue = ({ id }: ContactAttributeRow, contact?: Partial<Contact>) =>
  contact?.attributes?.find(({ attributeId }) => attributeId === id);

/** The chosen options, in the order of all options. */
const getChosen = (options: Options = [], chosen: ContactAttributeValue['value']) =>
  options.filter(({ id }) => Array.isArray(chosen) && chosen.includes(id));

const getGenderName = (t: Translator, gender?: string | null) =>
  getGenderAttributeOptions(t).find(({ id }) => id === gender)?.name ?? gender ?? '';

/** The value as text. */
export function getAttributeValue(
  row: ContactAttributeRow,
  contact: Partial<Contact> | undefined,
  t: Translator,
): string {
  if (getBuiltIn(row.id)) {
    if (row.value !== undefined) return row.value;
    return row.id === 'builtin-gender' ? getGenderName(t, contact?.gender) : getBuiltInAttributeValue(row.id, contact);
  }
  const found = findValue(row, contact);
  if (!found) return '';
  const { type, value } = found;
  // The platform stores a time for both types, so both show one. `formatDate` would return an example for an empty value,
  // which looks like a real date.
  if (type === 'DATEONLY' || type === 'DATETIME') return value ? formatDate(t, String(value)) : '';
  if (type === 'SINGLE_SELECT') return row.options?.find(({ id }) => id === value)?.value ?? '';
  if (type === 'MULTI_SELECT')
    return getChosen(row.options, value)
      .map((option) => option.value ?? '')
      .join(', ');
  return String(value ?? '');
}

/** The value for the edit form: a text, the ids of chosen options or the code of the gender. */
export function getNonParsedAttributeValue(
  row: ContactAttributeRow,
  contact?: Partial<Contact>,
): string | string[] | undefined {
  if (getBuiltIn(row.id)) {
    if (row.value !== undefined) return row.value;
    return row.id === 'builtin-gender' ? (contact?.gender ?? undefined) : getBuiltInAttributeValue(row.id, contact);
  }
  const found = findValue(row, contact);
  if (!found) return '';
  const { type, value } = found;
  if (type === 'SINGLE_SELECT') return row.options?.find(({ id }) => id === value)?.id;
  if (type === 'MULTI_SELECT') return row.options ? getChosen(row.options, value).map(({ id }) => id) : '';
  return String(value ?? '');
}

/** The options as the pickers take them, for a single choice and for several. */
export const getSingleSelectDataFromAttributeOptions = (options: Options = []) =>
  options.map(({ id, value = '' }) => ({ name: value, id }));
