/*
 * Tests what the overview and the search for receivers show: the order of groups, the matches for
 * a query, and the number of rows in each section. Chats are built with only the fields that the
 * tested functions read, hence the casts.
 */
import { getTranslator } from '@/i18n/getTranslator';
import type { V2Chat } from '@/model/teamChat';
import { getOverviewSections } from './getOverviewSections';
import { getSortedGroups } from './getSortedGroups';
import { filterByQuery, type TeamchatReceiver } from './receivers';

const toGroup = (name: string) => ({ id: name, type: 'GROUP', name }) as V2Chat;
const names = (groups: V2Chat[]) => groups.map(({ name }) => name);

test('groups are sorted by their number, then by the name behind it; those without a number come last', () => {
  const groups = ['b', '12# x', '#  sales', '3# y', 'a', '3#x', '1#'].map(toGroup);
  // "b" and "a" have no "#", so both get the keys Infinity and "" and stay in the order of the
  // input. "#  sales" gets Infinity and "sales", which comes after the empty text.
  expect(names(getSortedGroups(groups))).toEqual(['1#', '3#x', '3# y', '12# x', 'b', 'a', '#  sales']);
});

test('groups and people are found by any of their names and sorted together', () => {
  const people: TeamchatReceiver[] = [
    { id: '1', firstName: 'clara', lastName: 'Voss' },
    { id: '2', email: 'anna@tannhof.example' },
    { id: '0' },
  ];
  const all = [...people, toGroup('Büro'), toGroup('Beirat')];
  const ids = (query: string) => filterByQuery(all, query).map(({ id }) => id);
  // Compared in lower case, by the first value there is: the id "0", the email of "2", then
  // "beirat", "büro" and "clara". The order of the input plays no part.
  expect(ids('')).toEqual(['0', '2', 'Beirat', 'Büro', '1']);
  expect(ids('voss')).toEqual(['1']);
  expect(ids('tannhof')).toEqual(['2']);
});

describe('the sections of the overview', () => {
  const chat = (id: string) => ({ id }) as V2Chat;
  const EMPTY = { unread: [], read: [], isEmpty: true, isLoading: false };
  const filled = (unread: string[], read: string[]) => ({
    ...EMPTY,
    isEmpty: false,
    unread: unread.map(chat),
    read: read.map(chat),
  });
  const open = {
    showUnreadConversationsInTeamChatList: true,
    showGroupsInTeamChatList: true,
    showDirectsInTeamChatList: true,
  };
  // The number of placeholder rows that a loading section gets.
  const LOADING = 3;

  test.each([
    ['nothing yet', { ...EMPTY, isLoading: true }, EMPTY, open, { Groups: LOADING, 'Direct messages': LOADING }],
    ['nothing at all', EMPTY, EMPTY, open, { Groups: 0, 'Direct messages': 0 }],
    [
      'unread chats, once',
      filled(['a'], ['b']),
      filled(['c'], []),
      open,
      { 'Unread messages': 2, Groups: 1, 'Direct messages': 0 },
    ],
    [
      'closed sections',
      filled(['a'], ['b']),
      filled([], ['c']),
      {},
      { 'Unread messages': 0, Groups: 0, 'Direct messages': 0 },
    ],
  ])('%s', (_, groups, directs, options, expected) => {
    const sections = getOverviewSections({ t: getTranslator(), groups, directs, options, toggle: jest.fn() });
    // With the titles as keys, a missing section differs from an empty one: "Unread messages" is
    // absent if nothing is unread, but has 0 rows if it is closed.
    expect(Object.fromEntries(sections.map(({ title, data }) => [title, data.length]))).toEqual(expected);
  });
});
