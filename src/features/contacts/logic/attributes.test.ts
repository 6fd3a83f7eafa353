/*
 * Follows contact attributes through pure functions, with one sample contact and a few attribute
 * definitions as shared input. The tests go from rows to form fields, then to shown and edited
 * values, to the changes applied to a contact, and to the merge of definitions with display
 * preferences.
 */
import { getTranslator } from '@/i18n/getTranslator';
import type { Contact, ContactHandle } from '@/model/contact';
import type { ContactAttribute } from '../state/types';
import { getAttributeWithHandles, getAttributeWithHandlesForContactForm } from './attributeRows';
import { getAttributeValue, getNonParsedAttributeValue } from './attributeValues';
import { mergeAttributes } from './mergeAttributes';
import { toContactUpdate } from './toContactUpdate';
import { toEditContactForm } from './toEditContactForm';

const attribute = (id: string, more: Partial<ContactAttribute> = {}): ContactAttribute => ({
  id,
  type: id.startsWith('builtin') ? 'BUILTIN' : 'TEXT',
  pinned: true,
  position: 0,
  ...more,
});
/**
 * One definition has a name and the other has none, so the form test sees both the given
 * placeholder and the built-in one.
 */
const phone = attribute('builtin-phone', { name: 'Mobile' });
const mail = attribute('builtin-mail');
const options = [
  { id: 'r', value: 'Red' },
  { id: 'g', value: 'Green' },
  { id: 'b', value: 'Blue' },
];
const colours = attribute('colours', { type: 'MULTI_SELECT', options });
const colour = attribute('colour', { type: 'SINGLE_SELECT', options });
const birthday = attribute('birthday', { type: 'DATEONLY' });

const handle = (id: string, more: Partial<ContactHandle>) =>
  ({ id, contactId: 'eve', hasConversation: false, primary: true, ...more }) as ContactHandle;
/**
 * The values are chosen for their edge cases: the colours are stored in another order than the
 * options, and the single choice is no option at all. The date is built from local time, with
 * month 11 for December, so its text is the same in every time zone.
 */
const contact: Partial<Contact> = {
  id: 'eve',
  firstName: 'Eve',
  gender: 'FEMALE',
  handles: [
    handle('h1', { type: 'PHONE', phone: '+491', hasConversation: true }),
    handle('h2', { type: 'TELEGRAM', username: 'eve' }),
    handle('h3', { type: 'PHONE', phone: '+492' }),
  ],
  attributes: [
    { attributeId: 'colours', type: 'MULTI_SELECT', value: ['g', 'r'] },
    { attributeId: 'colour', type: 'SINGLE_SELECT', value: 'gone' },
    { attributeId: 'birthday', type: 'DATEONLY', value: new Date(2025, 11, 31, 14, 5).toISOString() },
    { attributeId: 'size', type: 'NUMBER', value: 42 },
  ],
};

test('shows a row for each handle, and an empty field if there is none', () => {
  const attributes = [phone, mail, attribute('size')];
  // The Telegram handle matches neither attribute and gets no row. The mail attribute disappears
  // too, because its list of rows is empty, while `size` is no address and passes through
  // unchanged.
  expect(getAttributeWithHandles(attributes, contact)).toEqual([
    { ...phone, value: '+491', hasConversation: true, handleId: 'h1' },
    { ...phone, value: '+492', hasConversation: false, handleId: 'h3' },
    attributes[2],
  ]);
  // Unlike the profile, the form keeps a mail field without an `id`, as no handle stands behind it
  // yet. The number in each key counts the rows within one attribute, so the two phone numbers end
  // in 0 and 1.
  const form = toEditContactForm(getAttributeWithHandlesForContactForm(attributes, contact), contact);
  expect(form).toEqual({
    'builtin-phone-0': { id: 'h1', type: 'HANDLE', data: { phone: '+491', type: 'PHONE' }, placeholder: 'Mobile' },
    'builtin-phone-1': { id: 'h3', type: 'HANDLE', data: { phone: '+492', type: 'PHONE' }, placeholder: 'Mobile' },
    'builtin-mail-0': { type: 'HANDLE', data: { email: '', type: 'MAIL' }, placeholder: 'Email' },
    'size-0': {
      id: 'size',
      type: 'ATTRIBUTE',
      data: { value: '42', type: 'TEXT' },
      initial: attributes[2],
      placeholder: '',
    },
  });
  // Without definitions the rows come from the built-in ones. The phone number appears twice
  // because the contact has two handles of that type.
  const unloaded = toEditContactForm(getAttributeWithHandlesForContactForm([], contact), {});
  expect(Object.values(unloaded).map(({ placeholder }) => placeholder)).toEqual([
    'Email',
    'Gender',
    'Last name',
    'Phone number',
    'Phone number',
    'First name',
  ]);
});

// Each case gives a title, the row, the contact, the text to show and the value to edit. An
// unknown gender falls back to its code. An empty `value` in a row counts as present, so the
// contact is not consulted. Several choices follow the order of the options: stored as g, r, they
// come out as r, g. A vanished choice shows as empty text but is `undefined` for the form, and a
// date is edited as the stored string.
test.each([
  ['the gender', attribute('builtin-gender'), contact, 'Female', 'FEMALE'],
  ['an unknown gender', attribute('builtin-gender'), { ...contact, gender: 'OTHER' as never }, 'OTHER', 'OTHER'],
  ['the first name', attribute('builtin-firstName'), contact, 'Eve', 'Eve'],
  ['a missing phone number', { ...phone, value: '' }, contact, '', ''],
  ['several choices', colours, contact, 'Red, Green', ['r', 'g']],
  ['a choice that no longer exists', colour, contact, '', undefined],
  ['a date', birthday, contact, '31.12.2025 at 14:05', contact.attributes?.[2]?.value],
  [
    'an empty date',
    birthday,
    { attributes: [{ attributeId: 'birthday', type: 'DATEONLY' as const, value: '' }] },
    '',
    '',
  ],
  ['a number', attribute('size'), contact, '42', '42'],
  ['an attribute without a contact', attribute('size'), undefined, '', ''],
])('reads %s to show and to edit it', (_, row, of, shown, edited) => {
  expect(getAttributeValue(row, of, getTranslator())).toBe(shown);
  expect(getNonParsedAttributeValue(row, of)).toEqual(edited);
});

test('applies the changes of a form one after the other', () => {
  const changed = toContactUpdate(
    [
      { id: 'FIRST_NAME', type: 'DEFAULT', data: { value: 'Eva' } },
      { id: 'LAST_NAME', type: 'DEFAULT', data: { value: '' } },
      { id: 'h3', type: 'HANDLE', data: { phone: '+493', type: 'PHONE' } },
      { id: 'size', type: 'ATTRIBUTE', data: { value: 43, type: 'NUMBER' } },
      { id: 'first', type: 'ATTRIBUTE', data: { value: 'x', type: 'TEXT' } },
    ],
    contact,
  );
  // Only the handle with the id `h3` changes. `size` is replaced in its place, while `first`,
  // which the contact did not have, is added at the end. The display name follows both name
  // changes, and the empty last name leaves no trailing space.
  expect(changed).toEqual({
    ...contact,
    firstName: 'Eva',
    lastName: '',
    displayName: 'Eva',
    handles: contact.handles?.map((one) => (one.id === 'h3' ? { ...one, phone: '+493' } : one)),
    attributes: [
      ...(contact.attributes ?? []).map((one) => (one.attributeId === 'size' ? { ...one, value: 43 } : one)),
      { attributeId: 'first', type: 'TEXT', value: 'x' },
    ],
  });
  // No changes give an empty object, not a copy of the contact.
  expect(toContactUpdate([], contact)).toEqual({});
});

test('merges the definitions with the display preferences of the workspace', () => {
  const definitions = ['builtin-firstName', 'builtin-phone', 'size'].map((id) => ({
    id,
    name: id,
    type: 'TEXT' as const,
  }));
  const preferences = ['builtin-phone', 'builtin-igHandle', 'builtin-firstName', 'gone'].map((id, position) => ({
    contactAttributeId: id,
    pinned: false,
    position,
  }));
  const merged = mergeAttributes(definitions, preferences);
  // The result follows the preferences: `size` has none and is left out. `builtin-igHandle` has no
  // definition and is dropped, yet `gone`, which lacks one too but is not built in, stays without
  // a name.
  expect(merged.map(({ id, name }) => [id, name])).toEqual([
    ['builtin-phone', 'builtin-phone'],
    ['builtin-firstName', 'builtin-firstName'],
    ['gone', undefined],
  ]);
  // As long as there are no definitions, preferences alone give no attributes, not even `gone`.
  expect(mergeAttributes([], preferences)).toEqual([]);
});
