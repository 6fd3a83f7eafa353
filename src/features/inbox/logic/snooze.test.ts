/** @jest-environment ./test/berlinEnvironment.js */
import type { SnoozePreset } from '@/model/snooze';
import { getDateFromSnoozeOptionTimeframe } from '@/model/snoozeTimes';
import { type CustomSnoozeFormValues, getProblem, getStartValues, readNumber, toSnoozeDate } from './customSnoozeForm';
import { getDefaultSnoozeOptions, toSnoozeRows } from './snoozeOptions';

// The tests replace the clock, so the real one has to come back before the next test sets its own
// time.
afterEach(() => {
  jest.useRealTimers();
});

const setClock = (time: string) => void jest.useFakeTimers({ now: new Date(time) });
/** The local date and time, as "2027-03-28 08:00:00". */
const write = (date?: Date) => date?.toLocaleString('sv');

test('durations begin when the option is chosen, and unknown presets are ignored', () => {
  // A Sunday and the last day of January: one month later has to end on 28 February, as there is
  // no 31st.
  setClock('2027-01-31T08:00:00');
  // The cast lets the unknown unit "AEONS" through the type check. Five default options and three
  // presets would make eight rows; seven are expected.
  const presets = [
    { id: 'm', type: 'DAY_OF_WEEK', weekday: 'MONDAY', time: '09:00' },
    { id: 'h', type: 'TIME_DURATION', value: 2, unit: 'HOURS' },
    { id: 'a', type: 'TIME_DURATION', value: 1, unit: 'AEONS' },
  ] as SnoozePreset[];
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
  // Two minutes after the rows were built, the first one still reads 09:00, but its date must now
  // be 09:02. Without a timeframe the result is the present moment.
  jest.advanceTimersByTime(120_000);
  expect(write(rows[0]?.getDate())).toBe('2027-01-31 09:02:00');
  expect(write(getDateFromSnoozeOptionTimeframe())).toBe('2027-01-31 08:02:00');
});

const fill = (changes: Partial<CustomSnoozeFormValues>) => ({ ...getStartValues(), ...changes });
// The table is built while the file loads, before `setClock` runs, so `getStartValues` sees the
// real clock here.
test.each([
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
  // A Wednesday, so the case with the same weekday must land a full week later, on the 13th.
  setClock('2027-01-06T08:00:00');
  // A problem takes precedence over the date. For the duration that is too long, `undefined` means
  // that no problem is reported and no date results either.
  expect(getProblem(values) ?? write(toSnoozeDate(values))).toBe(expected);
});
