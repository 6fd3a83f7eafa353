/** @jest-environment ./test/berlinEnvironment.js */
import { i18n } from '@/i18n/i18n';
import type { SnoozePreset } from '@/model/snooze';
import {
  calculateSnoozedUntilDateFromPreset,
  getDateFromSnoozeOptionTimeframe,
  getSnoozeLeft,
} from '@/model/snoozeTimes';
import { type CustomSnoozeFormValues, getProblem, getStartValues, readNumber, toSnoozeDate } from './customSnoozeForm';
import { getDefaultSnoozeOptions, toSnoozeRows } from './snoozeOptions';

// The titles expected below, such as "Next Monday", are the English ones.
beforeAll(() => i18n.changeLocale('en'));
// `setClock` leaves the clock stopped, which would otherwise last into the next test.
afterEach(() => {
  jest.useRealTimers();
});

/**
 * A time without an offset is read as local time, so the rows below mean the clock on the wall.
 */
const setClock = (time: string) => void jest.useFakeTimers({ now: new Date(time) });
/** The local date and time, as "2027-03-28 08:00:00". */
const write = (date?: Date) => date?.toLocaleString('sv');

/**
 * The cast admits units that the type does not know, which the test of unknown presets needs.
 */
const lasting = (value: number, unit: string) => ({ type: 'TIME_DURATION', value, unit }) as SnoozePreset;
const on = (weekday: string, time: string) => ({ type: 'DAY_OF_WEEK', weekday, time }) as SnoozePreset;

// The 4th of January 2027 is a Monday. At 08:00 "Monday, 09:00" still means the 11th, not an hour
// later, and the seconds of the present time stay. A month after the 31st of January is the last
// day of February. Days keep the time of day across a clock change, while an hour after 01:30 is
// 03:30, as 02:30 does not exist that night.
it.each([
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
])('at %s %j leads to %s', (now, preset, expected) => {
  setClock(now);
  expect(write(calculateSnoozedUntilDateFromPreset(preset))).toBe(expected);
});

it('durations begin when the option is chosen, and unknown presets are ignored', () => {
  setClock('2027-01-31T08:00:00');
  // The preset in "AEONS" gets no row: five default rows and two presets make the seven below.
  const presets = [{ ...on('MONDAY', '09:00'), id: 'm' }, { ...lasting(2, 'HOURS'), id: 'h' }, lasting(1, 'AEONS')];
  const rows = toSnoozeRows(getDefaultSnoozeOptions(), presets);
  expect(rows.map(({ title, selection }) => `${title}: ${selection}`)).toEqual([
    '1 hour: 31.01.2027, 09:00',
    '1 day: 01.02.2027, 08:00',
    '1 week: 07.02.2027, 08:00',
    '1 month: 28.02.2027, 08:00',
    '1 year: 31.01.2028, 08:00',
    'Next Monday: 09:00',
    '2 hours: 31.01.2027, 10:00',
  ]);
  // Two minutes later the row still shows 09:00, but its `getDate` counts from the call and gives
  // 09:02.
  jest.advanceTimersByTime(120_000);
  expect(write(rows[0]?.getDate())).toBe('2027-01-31 09:02:00');
  expect(write(getDateFromSnoozeOptionTimeframe())).toBe('2027-01-31 08:02:00');
});

const HOUR = 3_600_000;
// Just under an hour is rounded to 60 minutes and does not become an hour. 24 hours are still
// hours, 36 hours round up to 2 days, and a time in the past counts like one ahead.
it.each([
  [20_000, 0, 'minutes'],
  [0.9999 * HOUR, 60, 'minutes'],
  [HOUR, 1, 'hours'],
  [24 * HOUR, 24, 'hours'],
  [25 * HOUR, 1, 'days'],
  [36 * HOUR, 2, 'days'],
  [-2 * HOUR, 2, 'hours'],
  [undefined, 1, 'hours'],
])('%d milliseconds are %d %s', (left, count, unit) => {
  setClock('2027-01-04T08:00:00');
  expect(getSnoozeLeft(left === undefined ? null : new Date(Date.now() + left))).toEqual({ count, unit });
});

/**
 * The rows are built when the tests are collected, before `setClock` runs. Just the check and the
 * conversion in the test see the 6th of January, a Wednesday.
 */
const fill = (changes: Partial<CustomSnoozeFormValues>) => ({ ...getStartValues(), ...changes });
it.each([
  ['no date', fill({}), 'empty'],
  ['yesterday', fill({ customDate: new Date('2027-01-05T10:00') }), 'future'],
  ['earlier today', fill({ customDate: new Date('2027-01-06T07:00') }), '2027-01-06 07:00:00'],
  ['the date of the present reminder', getStartValues('2027-02-01T11:00:00Z'), '2027-02-01 12:00:00'],
  ['a duration without a number', fill({ type: 'TIME_DURATION' }), 'empty'],
  ['a duration that is too long for a date', fill({ type: 'TIME_DURATION', timeDurationValue: 1e12 }), undefined],
  ['an emptied duration', fill({ type: 'TIME_DURATION', timeDurationValue: readNumber('') }), 'empty'],
  ['3 days', fill({ type: 'TIME_DURATION', timeDurationValue: readNumber('3 d') }), '2027-01-09 08:00:00'],
  ['the same weekday', fill({ type: 'DAY_OF_WEEK', dayOfWeekWeekday: 'WEDNESDAY' }), '2027-01-13 09:00:00'],
])('a custom time: %s', (_, values, expected) => {
  setClock('2027-01-06T08:00:00');
  // A problem comes before the date. The duration of 1e12 has no problem but gives no date either,
  // hence `undefined`.
  expect(getProblem(values) ?? write(toSnoozeDate(values))).toBe(expected);
});
