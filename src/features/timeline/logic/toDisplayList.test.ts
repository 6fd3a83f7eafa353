/*
 * Checks that `toDisplayList` puts date dividers between entries that are sorted newest first, and
 * collects the ids of unread entries and mails.
 */
import type { TimelineObject } from '@/model/timeline';
import { toDisplayList } from './toDisplayList';

test('a divider follows the oldest entry of each day, in the time zone of the device', () => {
  const entry = (id: string, date: Date, more: object = {}) =>
    ({ timelineType: 'MESSAGE', id, timestamp: date.toISOString(), ...more }) as TimelineObject;
  const entries = [
    entry('c', new Date(2024, 2, 2, 0, 5), { readStatus: 'UNREAD' }),
    entry('b', new Date(2024, 2, 1, 23, 55), { timelineType: 'MAIL' }),
    entry('a', new Date(2024, 2, 1, 9, 0), { timelineType: 'MAIL', readStatus: 'UNREAD' }),
  ];
  const { messages, ...rest } = toDisplayList(entries);
  // Entry c is alone on its day and gets c_day at once; b and a share a day, so one divider
  // follows a. Once the list is reversed, each divider stands above its day.
  expect(messages.map((row) => 'id' in row && row.id)).toEqual(['c', 'c_day', 'b', 'a', 'a_day']);
  expect(rest).toEqual({ unread: ['c', 'a'], firstMailMessageId: 'b', lastMailMessageId: 'a' });
  expect(toDisplayList([])).toEqual({ messages: [], unread: [], firstMailMessageId: '', lastMailMessageId: '' });
});
