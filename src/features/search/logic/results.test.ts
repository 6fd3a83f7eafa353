/*
 * Checks the way from a found record to what a result shows, in three steps. The first table cuts
 * texts around the searched word, the second maps records of several collections to result
 * elements, and the last one names the contact detail in which the word was found. These are plain
 * function calls without a store or requests, so the tables hold the whole input and the expected
 * output.
 */
import { getTranslator } from '@/i18n/getTranslator';
import type { SearchDocument, SearchHit } from '@/model/search';
import { getMatchTitle } from './getMatchTitle';
import { getSearchResultElementFromTypesense } from './getSearchResultElementFromTypesense';
import { trimSearchPayload } from './trimSearchPayload';

/**
 * "invoice" begins at index 51 here, behind the 40 characters (70 - 30) in which a found word must
 * end. A search for it therefore has to replace the beginning with "...".
 */
const TEXT =
  'Hello, thanks for the quick reply. I will send the invoice for the repair tomorrow morning after breakfast.';
/**
 * Exactly the first 70 characters of TEXT, the longest line that is returned when nothing has to
 * be moved.
 */
const START = 'Hello, thanks for the quick reply. I will send the invoice for the rep';
/**
 * The word after "start" is 83 characters long and has the match at its end. Even "... " followed
 * by this word alone does not show "xyz" within 40 characters, so the text comes back whole, with
 * all its 89 characters.
 */
const FAR = `start ${'c'.repeat(80)}xyz`;
/**
 * With 58 characters it is longer than the 36 that are looked for (70 - 30 - 4). Those 36 and "...
 * " fill the 40 visible characters exactly.
 */
const ADDRESS = 'accounts-payable.northern-region@furniture-tannhof.example';

// "invoice" ends exactly at character 40 of its line. "INV" is four letters shorter, so one more
// word, "the", fits before it. The row with the emoji cuts through its two halves at 70 and
// expects 69 letters, without half a character.
test.each([
  ['invoice', TEXT, '... quick reply. I will send the invoice for the repair tomorrow morni'],
  ['INV', TEXT, '... the quick reply. I will send the invoice for the repair tomorrow m'],
  ['breakfast', TEXT, '... tomorrow morning after breakfast.'],
  ['hello', TEXT, START],
  ['zebra', TEXT, START],
  ['invoice ', TEXT, '... quick reply. I will send the invoice for the repair tomorrow morni'],
  ['', TEXT, START],
  ['xyz', FAR, FAR],
  ['xyz', '', ''],
  ['sofa', `${'l'.repeat(60)} sofa`, '... sofa'],
  ['sofa', 'Hello,\n\nwhere is my sofa?', 'Hello, where is my sofa?'],
  ['', `${'a'.repeat(69)}😀`, 'a'.repeat(69)],
  [ADDRESS, `Hello, please write to ${ADDRESS} from now on.`, `... ${ADDRESS} from no`],
])('a search for "%s" cuts the text around the word', (query, text, expected) => {
  expect(trimSearchPayload(text, query)).toBe(expected);
});

const teamMembers = [{ id: 'm1', profilePicture: 'https://pictures.example/m1' }];
/**
 * A record needs just the fields that matter to its row: the cast hides the others from the type
 * check, and the id is filled in here.
 */
const map = (document: object, highlight?: SearchHit['highlight']) =>
  getSearchResultElementFromTypesense({ id: '1', ...document } as SearchDocument, { teamMembers }, 'anna', highlight);

const message = { collectionNamePrefix: 'CS_MESSAGES', conversationId: 'c', conversationType: 'MAIL' };
const conversation = { id: 'c', type: 'MAIL' };

// Each row has a title, a record and the fields to compare; other fields of the result are
// ignored. For example, a `messageTimestamp` of 1000 ms becomes one second after the start of
// 1970, and a `threadId` of null becomes undefined.
test.each<[string, object, object]>([
  [
    'a message without text or time',
    { ...message, contact: { email: 'anna@example.com' } },
    { type: 'CS_MESSAGE', payload: '', conversation: { ...conversation, name: 'anna@example.com' }, sentAt: undefined },
  ],
  [
    'an automatic message',
    { ...message, payload: 'Hi', timestamp: 0, contact: { firstName: 'System' } },
    { payload: 'Hi', conversation: { ...conversation, name: 'Automatic message' } },
  ],
  [
    'a file with a long name, with the time of its message',
    {
      collectionNamePrefix: 'CS_ATTACHMENTS',
      name: `${'a'.repeat(70)}.pdf`,
      messageId: 'm',
      conversationId: 'c',
      messageTimestamp: 1000,
    },
    {
      type: 'CS_ATTACHMENT',
      fileName: 'a'.repeat(70),
      contentType: 'application/pdf',
      messageId: 'm',
      sentAt: '1970-01-01T00:00:01.000Z',
    },
  ],
  [
    'a contact with a wide name',
    { collectionNamePrefix: 'CS_CONTACTS', displayName: 'Anna \n Maria  Meyer' },
    {
      type: 'CS_CONTACT',
      conversationName: 'Anna Maria Meyer',
      firstName: 'Anna',
      lastName: 'Maria',
      match: undefined,
    },
  ],
  [
    'a group that nobody may see',
    { collectionNamePrefix: 'TC_GROUPS', name: 'Sales', groupType: 'CLOSED' },
    { type: 'TC_GROUP', accessType: 'CLOSED', users: [] },
  ],
  [
    'a chat message outside of threads',
    {
      collectionNamePrefix: 'TC_MESSAGES',
      chatId: 'g',
      threadId: null,
      messageSenderName: 'Jo',
      messageSenderId: 'm1',
    },
    {
      content: '',
      threadId: undefined,
      createdBy: { displayName: 'Jo', profileImageUrl: teamMembers[0]?.profilePicture },
    },
  ],
])('%s becomes a result', (_, document, expected) => expect(map(document)).toMatchObject({ id: '1', ...expected }));

test('a record of an unknown type is an error', () => {
  expect(() => map({ collectionNamePrefix: 'CS_REVIEWS' })).toThrow('unknown kind');
});

/**
 * The order of the handles matters: the highlights below refer to them by position.
 */
const contact = {
  collectionNamePrefix: 'CS_CONTACTS',
  displayName: 'Anna',
  handles: [
    { name: 'MAIL', value: 'anna@example.com' },
    { name: 'PHONE', value: '+49170' },
  ],
  attributes: [{ name: 'Customer number', value: '4711' }],
};
const found = { value: { matched_tokens: ['anna'] } };
const missed = { value: { matched_tokens: [] } };

// [missed, found] points to the second handle, the phone number. If both are found, the first
// wins, and a found attribute wins over a handle. Highlighted attributes without a matched token
// give no title, even if a handle was found.
test.each<[string | undefined, SearchHit['highlight']]>([
  ['Phone number • +49170', { handles: [missed, found] }],
  ['Email • anna@example.com', { handles: [found, found] }],
  ['Customer number • 4711', { attributes: [found], handles: [found] }],
  [undefined, { attributes: [missed], handles: [found] }],
  [undefined, undefined],
])('a contact shows that it was found by "%s"', (title, highlight) => {
  const result = map(contact, highlight);
  // Narrows the type, because `match` is read from contacts alone.
  const match = result.type === 'CS_CONTACT' ? result.match : undefined;
  expect(match && getMatchTitle(match, getTranslator())).toBe(title);
});
