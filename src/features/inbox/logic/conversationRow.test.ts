/*
 * Checks the two time displays of a conversation's row, with times set relative to the present.
 */
import { getConversationTime } from './getConversationTime';
import { isHourLeft } from './isHourLeft';

const minutes = (count: number) => new Date(Date.now() + count * 60_000).toISOString();

test('the warning clock shows only in the last hour of a reply window', () => {
  // 61 minutes are too many, 59 fall within the last hour, and at -1 the window has already
  // closed.
  expect([61, 59, -1].map((left) => isHourLeft(minutes(left)))).toEqual([false, true, false]);
  expect([isHourLeft(null), isHourLeft('soon')]).toEqual([false, false]);
});

test('a row shows the time of its reminder only if the list is sorted by it', () => {
  const conversation = {
    status: 'SNOOZED',
    snoozedUntil: minutes(5.5),
    lastActivity: { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: new Date(2020, 1, 3).toISOString() },
  } as const;
  expect(getConversationTime(conversation, 'SNOOZED_UNTIL')).toBe('in 5 min');
  // Months count from 0 in `Date`, so month 1 is February. With this sorting `snoozedUntil` is
  // ignored and `snoozeExpiredAt` is shown.
  expect(getConversationTime(conversation, 'NEWEST')).toBe('03.02.2020');
});
