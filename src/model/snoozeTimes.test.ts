/** @jest-environment ./test/berlinEnvironment.js */
import type { SnoozePreset } from './snooze';
import { calculateSnoozedUntilDateFromPreset, getSnoozeLeft } from './snoozeTimes';

// Without this the fixed clock of one test would still apply in the next.
afterEach(() => {
  jest.useRealTimers();
});

/**
 * A time without an offset is read as local time, here that of Berlin.
 */
const setClock = (time: string) => void jest.useFakeTimers({ now: new Date(time) });
/** The local date and time, as "2027-03-28 08:00:00". */
const write = (date: Date) => date.toLocaleString('sv');

/**
 * The cast is needed because the `id` is left out and the unit is any string.
 */
const lasting = (value: number, unit: string) => ({ type: 'TIME_DURATION', value, unit }) as SnoozePreset;
const on = (weekday: string, time: string) => ({ type: 'DAY_OF_WEEK', weekday, time }) as SnoozePreset;

// A preset for today's weekday leads to next week, even if its time is still to come, and the
// seconds of the clock are kept. Days and longer units keep the local time across a clock change,
// while an hour is real time: 01:30 becomes 03:30. On the 28th of March 02:30 does not exist, so
// setting the time before moving on to Tuesday would give 03:30.
test.each([
  ['2027-01-04T08:00:20', on('MONDAY', '09:00'), '2027-01-11 09:00:20'],
  ['2027-01-04T08:00:20', on('TUESDAY', '07:00'), '2027-01-05 07:00:20'],
  ['2027-01-09T23:30:00', on('SUNDAY', '00:15'), '2027-01-10 00:15:00'],
  ['2027-01-04T08:00:00', lasting(90, 'MINUTES'), '2027-01-04 09:30:00'],
  ['2027-01-31T08:00:00', lasting(1, 'MONTHS'), '2027-02-28 08:00:00'],
  ['2028-02-29T08:00:00', lasting(1, 'YEARS'), '2029-02-28 08:00:00'],
  // In Berlin summer time begins on the 28th of March and ends on the 31st of October.
  ['2027-03-27T08:00:00', lasting(1, 'DAYS'), '2027-03-28 08:00:00'],
  ['2027-10-30T08:00:00', lasting(1, 'WEEKS'), '2027-11-06 08:00:00'],
  ['2027-03-28T01:30:00', lasting(1, 'HOURS'), '2027-03-28 03:30:00'],
  ['2027-03-27T20:00:00', on('SUNDAY', '09:00'), '2027-03-28 09:00:00'],
  ['2027-03-28T12:00:00', on('TUESDAY', '02:30'), '2027-03-30 02:30:00'],
])('at %s %j leads to %s', (now, preset, expected) => {
  setClock(now);
  expect(write(calculateSnoozedUntilDateFromPreset(preset))).toBe(expected);
});

const HOUR = 3_600_000;
// The unit is chosen before rounding: 0.9999 hours are 59.994 minutes and give 60 minutes, not 1
// hour. 36 hours are 1.5 days and round up to 2. A time in the past counts by its distance.
test.each([
  [20_000, 0, 'minutes'],
  [0.9999 * HOUR, 60, 'minutes'],
  [HOUR, 1, 'hours'],
  [24 * HOUR, 24, 'hours'],
  [25 * HOUR, 1, 'days'],
  [36 * HOUR, 2, 'days'],
  [-2 * HOUR, 2, 'hours'],
])('%d milliseconds are %d %s', (left, count, unit) => {
  // With a running clock, exactly one hour could shrink below the limit before it is measured.
  setClock('2027-01-04T08:00:00');
  expect(getSnoozeLeft(new Date(Date.now() + left))).toEqual({ count, unit });
});

test('a reminder without a time counts as one in an hour', () => {
  expect(getSnoozeLeft(null)).toEqual({ count: 1, unit: 'hours' });
});
