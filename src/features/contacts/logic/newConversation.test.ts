/*
 * These tests cover the way from a typed address to a new contact and to the channel on which a
 * conversation can start. A text passes through `toCommunication`, whose result is both validated
 * and turned into the contact to send. Further tests cover the mapping of channel and address
 * types, the lookup of a chosen channel, and the marking of search results.
 */
import { splitAt } from '@/design/text/Marked';
import { isValidContactDetails, toCommunication } from './communication';
import {
  type EntrypointGroup,
  findEntrypoint,
  getConversationType,
  isUserHasExistingConversation,
  toEntrypointType,
} from './newConversation';
import { getSearchedTexts, isPhoneNumber } from './phoneText';
import { toNewContact } from './toNewContact';

const EMPTY = 'Please enter an email or phone number';
const INVALID = 'Please enter a valid email or phone number';

// The expected mobile number has the calling code but no "+". A leading zero goes for German
// numbers, so "0170…" becomes "49170…", but stays for the Italian "+39 06…", where it belongs to
// the number.
test.each([
  // The typed text, and what is sent or the error. The calling code +49 is chosen.
  ['', EMPTY],
  ['Marta', INVALID],
  ['marta@tannhof', INVALID],
  ['marta@@tannhof.example', INVALID],
  [' marta.o’neil@mail.tannhof.example ', { email: 'marta.o’neil@mail.tannhof.example' }],
  ['1a@tannhof.example', { email: '1a@tannhof.example' }],
  ['0', INVALID],
  ['170 1234567', { mobile: '491701234567' }],
  ['0170 / 123 45-67', { mobile: '491701234567' }],
  ['+49 (0)170 1234567', { mobile: '491701234567' }],
  ['+44 7700 900123', { mobile: '447700900123' }],
  ['0044 7700 900123', { mobile: '447700900123' }],
  ['+39 06 1234 5678', { mobile: '390612345678' }],
  ['170 – 123 45 67', { mobile: '491701234567' }],
  // Copied from an address book: invisible characters stand around the text.
  ['\u202d+44 7700 900123\u202c', { mobile: '447700900123' }],
  ['\u200bmarta@tannhof.example', { email: 'marta@tannhof.example' }],
])('typed as the address of a new contact, "%s" gives %j', (text, expected) => {
  const communication = toCommunication(text, '49');
  const validity = isValidContactDetails(communication);
  const { contact, query } = toNewContact({ communication, firstName: 'Eva ', lastName: ' ' });
  // A string is the expected error message, and then the contact is not checked.
  if (typeof expected === 'string') return expect(validity).toBe(expected);
  expect(validity).toBe(true);
  expect(contact).toEqual({ firstName: 'Eva', lastName: '', ...expected });
  expect(query).toBe(Object.values(expected)[0]);
});

test('a calling code is recognised while it is typed', () => {
  let communication = toCommunication('', '49');
  const seen = [...'+4477'].map((letter) => {
    // Each step starts from the previous result, as in a controlled field. At "+44" the code is
    // recognised and leaves the value, so the next "7" is typed into an empty field with the code
    // 44.
    communication = toCommunication(communication.value + letter, communication.code);
    return `${communication.code}:${communication.value}`;
  });
  expect(seen).toEqual(['49:+', '49:+4', '44:', '44:7', '44:77']);
});

// A "+" at the beginning is enough. Otherwise the text needs a digit and may contain only digits,
// spaces and separators, so the letter in "1e5" rules it out.
test.each([
  ['+49 170 12 34', true],
  ['0170 12 34 56', true],
  ['  ', false],
  ['1e5', false],
  ['Marta 2', false],
])('"%s" looks like a phone number: %s', (text, expected) => expect(isPhoneNumber(text)).toBe(expected));

test.each([
  ['WHATS_APP_CLOUD_DIRECT', 'WHATS_APP'],
  ['NYLAS_MAIL', 'MAIL'],
  ['SMS', 'SMS'],
])('a %s channel has conversations of the type %s', (channel, type) => expect(getConversationType(channel)).toBe(type));

// Types without a mapping, such as "INSTAGRAM", are returned unchanged.
test.each([
  ['WHATS_APP', 'PHONE'],
  ['SMS', 'PHONE'],
  ['NYLAS_MAIL', 'MAIL'],
  ['INSTAGRAM', 'INSTAGRAM'],
])('an address of the type %s counts as %s', (type, address) => expect(toEntrypointType(type)).toBe(address));

test('a chosen channel is dropped if the contact cannot be reached on it', () => {
  const channel = { id: 'c', name: 'Support', type: 'SMS' };
  // The first group has no `channels` at all, so the lookup has to pass over it to reach the
  // second.
  const list = (group: Partial<EntrypointGroup>): EntrypointGroup[] => [{ id: 'empty' }, { id: 'i', ...group }];
  const chosen = { ...channel, existingConversationId: 'of somebody else' };
  // Channels are compared by id, type and name only. The result is built from the list's channel,
  // so the conversation of the previously chosen contact is not carried over.
  expect(findEntrypoint(list({ channels: [channel] }), chosen)?.existingConversationId).toBeUndefined();
  expect(findEntrypoint(list({ channels: [channel], userHasAccess: false }), chosen)).toBeUndefined();
  expect(findEntrypoint(list({}), chosen)).toBeUndefined();
  expect(isUserHasExistingConversation(list({ channels: [channel] }))).toBe(false);
  expect(isUserHasExistingConversation(list({ channels: [channel, chosen] }))).toBe(true);
});

// Parts at odd indexes are the marked ones, which is why a match at the very beginning leaves an
// empty first part. The query "+49 (0)170 1234" is not found as typed, but its digits "491701234"
// are. A blank query gives only empty texts and marks nothing.
test.each([
  ['Marta Marx', 'mar', ['', 'Mar', 'ta ', 'Mar', 'x']],
  ['a+b (c)', '+b (', ['a', '+b (', 'c)']],
  ['+491701234567', '0170 1234', ['+49', '1701234', '567']],
  ['+491701234567', '+49 (0)170 1234', ['+', '491701234', '567']],
  ['+491701234567', '\u202d0170 1234\u202c', ['+49', '1701234', '567']],
  ['Marta', ' ', ['Marta']],
])('in "%s" a search for "%s" is marked', (text, query, parts) =>
  expect(splitAt(text, getSearchedTexts(query))).toEqual(parts),
);
