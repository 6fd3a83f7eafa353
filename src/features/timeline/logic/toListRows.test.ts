/*
 * Checks the rows that `toListRows` makes from a display list: their order, their place in a group
 * and whether their objects are reused. Groups depend on the sender, the time between entries and
 * the unread divider.
 */
import type { TimelineObject } from '@/model/timeline';
import { toDisplayList } from './toDisplayList';
import { toListRows } from './toListRows';

const me = { id: 'me', messageSource: 'USER' };
/**
 * The minute is also the id, and all entries fall within one local hour, so each list has one day
 * divider.
 */
const at = (minute: number, more = {}) =>
  ({
    timelineType: 'MESSAGE',
    id: `${minute}`,
    payload: 'Hi',
    timestamp: new Date(2027, 0, 1, 12, minute).toISOString(),
    sentBySource: me,
    ...more,
  }) as TimelineObject;

test('rows are oldest first, the unread divider separates a group, and unchanged rows stay the same objects', () => {
  const entries = [at(3), at(2), at(1)];
  const rows = toListRows(toDisplayList(entries), '2');
  expect(rows.map(({ key, position, isFirstUnread }) => [key, position, isFirstUnread])).toEqual([
    ['1_day', 'single', false],
    ['1', 'single', false],
    ['2', 'first', true],
    ['3', 'last', false],
  ]);
  const later = toListRows(toDisplayList([at(4), ...entries]), '2');
  // Rows 1 and 2 are reused; 3 is no longer the last of its group and gets a new object.
  expect(later.slice(1, 4).map((row, index) => row === rows[index + 1])).toEqual([true, true, false]);
});

test('an automatic greeting is not in one group with the message of the customer that it answers', () => {
  // Both have no `sentBySource`, so only `messageSource` can tell them apart.
  const customer = { sentBySource: null, messageSource: 'INBOUND' };
  const greeting = { sentBySource: null, messageSource: 'WELCOME_MESSAGE' };
  const rows = toListRows(toDisplayList([at(3, greeting), at(2, customer), at(1, customer)]));
  expect(rows.map(({ key, position }) => [key, position])).toEqual([
    ['1_day', 'single'],
    ['1', 'first'],
    ['2', 'last'],
    ['3', 'single'],
  ]);
});

test('a pause of five minutes ends a group', () => {
  // From 6 to 11 are five minutes, which splits; from 2 to 6 are four, which does not.
  const rows = toListRows(toDisplayList([at(11), at(6), at(2)]));
  expect(rows.map(({ position }) => position)).toEqual(['single', 'first', 'last', 'single']);
});
