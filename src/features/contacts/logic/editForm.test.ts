/*
 * These tests follow a contact's values from the stored form through the edits of the form to the
 * requests that a save would send. The phone cases call the field functions directly, with "49" as
 * the preferred calling code. The others go through `plan`, which builds the fields from
 * `definitions`, a contact and the edits, then lets `planSave` sort them. The shared fixtures are
 * only read: tests that need another contact spread `eve` into a new object.
 */
import type { Contact, ContactHandle } from '@/model/contact';
import type { ContactAttribute, Edits } from '../state/types';
import { getAttributeWithHandlesForContactForm } from './attributeRows';
import { getFormFields, getProblem, planSave } from './editForm';
import { changeCallingCode, splitPhone, typePhone } from './phoneField';

test.each([
  ['', '170', '+49170', '170'],
  ['+49170', '1701', '+491701', '1701'],
  ['+49170', '', '+49', ''],
  ['', '', '', ''],
  // Pasted with a calling code, which replaces the present one.
  ['+49170', '+43 660 1234567', '+436601234567', '6601234567'],
  ['', '0043660', '+43660', '660'],
  ['+49170', '\u202d+43 660 1234567\u202c', '+436601234567', '6601234567'],
  // A calling code that is not complete yet: the typed text must stay.
  ['', '+4', '+49+4', '+4'],
])('the number "%s" after typing "%s" into its field', (before, typed, after, shown) => {
  // "+4" gives "+49+4" because no calling code is recognised yet, so the typed "+" stays behind
  // the present code. One more "4" makes the field's text "+44", which then replaces "+49".
  expect(typePhone(typed, before, '49')).toBe(after);
  expect(splitPhone(after, '49')).toEqual({ code: after.startsWith('+43') ? '43' : '49', text: shown });
});

test('keeps the number when another country is chosen', () => {
  // The text behind the old code is kept with its spaces: " 170 12" is put behind "+43" as it
  // stands.
  expect(changeCallingCode('+49 170 12', '43')).toBe('+43 170 12');
});

const ownTypes: Partial<Record<string, ContactAttribute['type']>> = { colours: 'MULTI_SELECT', height: 'NUMBER' };
/**
 * A name in `ownTypes` is used as the id and gets its own type. The others become built-in
 * attributes, so "mail" is "builtin-mail".
 */
const definitions = ['phone', 'mail', 'firstName', 'colours', 'height'].map(
  (name, position): ContactAttribute => ({
    id: name in ownTypes ? name : `builtin-${name}`,
    type: ownTypes[name] ?? 'BUILTIN',
    options: ['r', 'g'].map((id) => ({ id, value: id })),
    pinned: false,
    position,
  }),
);
const handle = (id: string, phone: string): ContactHandle => ({
  id,
  phone,
  contactId: 'eve',
  type: 'PHONE',
  hasConversation: false,
  primary: false,
});
/**
 * There is no e-mail address here, so the form offers an empty field for a first one, stored under
 * "builtin-mail".
 */
const eve: Partial<Contact> = {
  firstName: 'Eve',
  // The second number is an old import without a calling code.
  handles: [handle('h1', '+491701234567'), handle('h2', '0170 99')],
  attributes: [{ attributeId: 'colours', type: 'MULTI_SELECT', value: ['r', 'g'] }],
};

/**
 * The keys of `edits` must be the ids of the fields: a handle's id such as "h1", the patch id
 * "FIRST_NAME" for a built-in name, or the attribute's id if the patch has none.
 */
function plan(edits: Edits, contact = eve) {
  const fields = getFormFields(getAttributeWithHandlesForContactForm(definitions, contact), contact, edits).flat();
  const { added, emptied, updated } = planSave(fields);
  return {
    problems: fields.flatMap((field) => getProblem(field) ?? []),
    added: added.map(({ patch }) => patch.data),
    emptied: emptied.map(({ id }) => id),
    updated: updated.map(({ patch }) => [patch.id, patch.data]),
  };
}
const nothing = { problems: [], added: [], emptied: [], updated: [] };

// A cleared choice is an update with an empty array, not a deletion, because only addresses can be
// in `emptied`. In "1.234.567,8" the repeated point is removed first, and then the comma becomes
// the decimal point.
test.each<[string, Edits, Partial<ReturnType<typeof plan>>]>([
  ['nothing for unchanged numbers in any format', {}, {}],
  ['nothing for values that differ only in their format', { h1: '+49 0170 1234567', colours: ['g', 'r'] }, {}],
  ['nothing for blanks', { 'builtin-mail': ' ' }, {}],
  [
    'a name without the space that a keyboard adds',
    { FIRST_NAME: 'Eva ' },
    { updated: [['FIRST_NAME', { value: 'Eva' }]] },
  ],
  [
    'a number in the international format',
    { h2: '+49170 7654321' },
    { updated: [['h2', { phone: '+491707654321', type: 'PHONE' }]] },
  ],
  ['an emptied number as a deletion', { h1: '+49' }, { emptied: ['h1'] }],
  [
    'a first address',
    { 'builtin-mail': 'eve@post.example ' },
    { added: [{ email: 'eve@post.example', type: 'MAIL' }] },
  ],
  ['a decimal comma as a point', { height: '1,75' }, { updated: [['height', { value: '1.75', type: 'NUMBER' }]] }],
  [
    'three decimals too, if the comma cannot stand for thousands',
    { height: '0,125' },
    { updated: [['height', { value: '0.125', type: 'NUMBER' }]] },
  ],
  [
    'a number without the points or commas between its thousands',
    { height: '1.234.567,8' },
    { updated: [['height', { value: '1234567.8', type: 'NUMBER' }]] },
  ],
  [
    'the same without decimals',
    { height: '1,234,567' },
    { updated: [['height', { value: '1234567', type: 'NUMBER' }]] },
  ],
  ['no choice at all', { colours: [] }, { updated: [['colours', { value: [], type: 'MULTI_SELECT' }]] }],
])('sends %s', (_, edits, expected) => {
  // Spreading over `nothing` means that each list a case does not name must be empty, so an
  // unexpected problem or request fails too.
  expect(plan(edits)).toEqual({ ...nothing, ...expected });
});

test('refuses invalid phone numbers and e-mail addresses', () => {
  // The problems come in the order of `definitions`, phone before mail. "0170 99" is not reported
  // although it has no calling code, because unchanged values are not checked.
  expect(plan({ h1: '+4912', 'builtin-mail': 'eve@' }).problems).toEqual(['invalidNumber', 'invalidEmail']);
});

test('keeps the edit of a number when another number is deleted', () => {
  const [, second] = eve.handles ?? [];
  // The second number moves to the first place in its group. Its edit is still found because it is
  // stored by the handle's id and not by the position.
  const left = { ...eve, handles: second ? [second] : [] };
  expect(plan({ h2: '+491707654321' }, left).updated).toEqual([['h2', { phone: '+491707654321', type: 'PHONE' }]]);
});

test('keeps a typed first address if the contact gets another one meanwhile, until it has the typed one too', () => {
  const edits = { 'builtin-mail': 'Eve@post.example' };
  // The e-mail address doubles as the handle's id, and these handles replace the phone numbers of
  // `eve`.
  const withMails = (...emails: string[]) => ({
    ...eve,
    handles: emails.map((email) => ({ ...handle(email, ''), type: 'MAIL' as const, email })),
  });
  expect(plan(edits, withMails('eve@work.example')).added).toEqual([{ email: 'Eve@post.example', type: 'MAIL' }]);
  expect(plan(edits, withMails('eve@work.example', 'eve@post.example'))).toEqual(nothing);
});
