/*
 * Tests how the items of a chat become rows: which messages lose their picture and name, where
 * dates go, and which ids count as unread. Cases are written oldest first, as one reads a chat,
 * and `toItems` reverses them, because `toChatRows` takes and returns lists with the newest first.
 * Expected rows therefore read from the bottom of a case to its top.
 */
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { toChatRows } from './toChatRows';

/**
 * Noon, so that a few minutes more stay within the day and 1440 minutes reach the next one.
 */
const START = new Date(2024, 2, 1, 12).getTime();

type Line = [author: string, minutes: number, more?: Partial<TeamchatTimelineItem>];

/** The items of a chat, newest first. Each line gives the author and the time; the id is the number of the line. */
const toItems = (...lines: Line[]) =>
  lines
    .map(([author, minutes, more], index) => {
      const createdAt = new Date(START + minutes * 60_000).toISOString();
      return { id: `${index}`, type: 'MESSAGE', createdAt, createdByUser: { id: author }, isUnread: true, ...more };
    })
    .reverse() as TeamchatTimelineItem[];

/**
 * "full" exists only in these tests, for a row that has no `variant`.
 */
const full = (id: number) => ({ id: `${id}`, variant: 'full' });
const headless = (id: number) => ({ id: `${id}`, variant: 'headless' });
const date = { type: 'DIVIDER' };

// In the first case message 1 follows message 0 after 2.99 minutes and is headless. Message 2
// follows after exactly three minutes, which is no longer below the limit, so it is full.
test.each<[string, Line[], object[]]>([
  [
    'the next message of the same author within three minutes has no picture and name',
    [
      ['a', 0],
      ['a', 2.99],
      ['a', 5.99],
      ['b', 6],
    ],
    [full(3), full(2), headless(1), full(0), date],
  ],
  [
    'a message after a shared one by the same author has no picture and name either, but after another event it has',
    [
      ['a', 0, { type: 'INBOX_SHARED_MESSAGE' }],
      ['a', 1],
      ['a', 1, { type: 'MEMBERS_CHANGED' }],
      ['a', 2],
    ],
    [full(3), headless(2), headless(1), full(0), date],
  ],
  [
    'each day has its date',
    [
      ['a', 0],
      ['a', 1440],
      ['a', 1441],
    ],
    [headless(2), full(1), date, full(0), date],
  ],
  [
    'deleted shared messages do not separate others and get no date',
    [
      ['a', 0],
      ['b', 1, { type: 'INBOX_SHARED_CONVERSATION', status: 'DELETED' }],
      ['a', 1],
      ['a', 1440, { type: 'INBOX_SHARED_MESSAGE', status: 'DELETED' }],
    ],
    [headless(2), full(0), date],
  ],
])('%s', (_, lines, expected) => {
  const rows = toChatRows(toItems(...lines), 'me').messages;
  // Dates are reduced to their type, since their ids and timestamps do not matter here.
  expect(rows.map((row) => (row.type === 'DIVIDER' ? date : { id: row.id, variant: row.variant ?? 'full' }))).toEqual(
    expected,
  );
});

test('a date gets another id when older messages of its day load, or the list would stay at it', () => {
  const items = toItems(['a', 0], ['b', 1]);
  // The date is the last row because it stands above the oldest message. With message 1 alone its
  // id is "1_day", and once message 0 has loaded it is "0_day".
  const getDateId = (loaded: TeamchatTimelineItem[]) => toChatRows(loaded).messages.at(-1)?.id;
  expect(getDateId(items)).not.toBe(getDateId(items.slice(0, 1)));
});

test('only messages of others are unread, including deleted ones with replies', () => {
  const items = toItems(
    ['a', 0],
    ['me', 1],
    ['a', 2, { type: 'DELETED_THREAD_PARENT' }],
    ['a', 3, { type: 'MEMBERS_CHANGED' }],
  );
  // Message 1 is the user's own, and 3 is an event that nobody has to read.
  expect(toChatRows(items, 'me').unread).toEqual(['2', '0']);
});
