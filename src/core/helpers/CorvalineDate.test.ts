/*
 * Checks the texts that `CorvalineDate` and the helpers for date fields produce while the clock
 * stands at `NOW`. One minute past midnight keeps calendar days and elapsed hours apart. The
 * tables test the limits between formats in English; the later tests switch the language
 * themselves or feed in unreadable times.
 */
import dayjs from 'dayjs';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import { CorvalineDate } from './CorvalineDate';
import { formatDate, getModalDate } from './dateValue';

// A Wednesday, 00:01. All times are local, so that the cases hold in every time zone. In the weeks around it the clocks do
// not change anywhere, which would make a week longer or shorter than 7 times 24 hours.
const NOW = new Date(2027, 1, 17, 0, 1);
const at = (day: number, hour = 0, minute = 0, second = 0) => new Date(2027, 1, day, hour, minute, second);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => {
  jest.useRealTimers();
});

describe('in English', () => {
  beforeEach(() => i18n.changeLocale('en'));

  // Previews count calendar days, not hours: the 10th at 23:59 is 6 days and 2 minutes back, yet 7
  // days by date, so the date replaces the weekday. Tomorrow counts as -1, which is below 7 and
  // gives a weekday.
  test.each([
    ['today', at(17, 23, 59), '23:59'],
    ['two minutes ago, but yesterday', at(16, 23, 59), 'Yesterday'],
    ['six days ago', at(11), 'Thursday'],
    ['seven days ago', at(10, 23, 59), '10.02.2027'],
    ['tomorrow', at(18), 'Thursday'],
  ])('writes the preview of a conversation from %s', (_, time, text) => {
    expect(new CorvalineDate(time).asConversationPreview()).toBe(text);
  });

  // Here the elapsed time decides: 00:02 on the 10th is one minute short of `WEEK`, 00:01 is
  // exactly `WEEK` and no longer less. Future times give a negative difference, so even eleven
  // days ahead gets a weekday.
  test.each([
    ['yesterday', at(16), 'Yesterday', 'Yesterday'],
    ['today', at(17, 5), 'Today', '05:00'],
    ['less than 7 times 24 hours ago, on the same weekday', at(10, 0, 2), 'Wednesday', 'Wednesday'],
    ['7 times 24 hours ago', at(10, 0, 1), '10.02.27', '10.02.2027'],
    ['eleven days ahead', at(28), 'Sunday', 'Sunday'],
  ])('writes the section header, and the time of a thread, for a time %s', (_, time, header, threadTime) => {
    const date = new CorvalineDate(time);
    expect(date.formatForSectionHeader(getTranslator())).toBe(header);
    expect(date.getThreadTime(getTranslator())).toBe(threadTime);
  });

  // Minutes are rounded down and run up to 60, since hours begin only at `HOUR + MINUTE`. Sunday
  // the 21st still belongs to the week of Monday the 15th; the 22nd starts the next one.
  test.each([
    ['past', at(16), 'in 1 min'],
    ['59 seconds ahead', at(17, 0, 1, 59), 'in 1 min'],
    ['59 minutes 59 seconds ahead', at(17, 1, 0, 59), 'in 59 min'],
    ['60 minutes ahead', at(17, 1, 1), 'in 60 min'],
    ['2 hours 59 minutes ahead', at(17, 3), 'in 2 h'],
    ['tomorrow evening', at(18, 18), 'Tomorrow'],
    ['Sunday of this week', at(21, 23, 59), 'Sunday'],
    ['Monday of the next', at(22), '22.02.2027'],
  ])('writes the time of a reminder that is %s', (_, time, text) => {
    expect(new CorvalineDate(time).getConversationPreviewSnoozeTimestamp()).toBe(text);
  });
});

test('uses the words of the language, such as the German "Uhr"', async () => {
  // Creates its dates anew for each language, because the constructor fixes the calendar language.
  // The 3rd is 14 days back, so `getWorkflowRunTime` writes the date instead of a weekday.
  const write = () => {
    const date = new CorvalineDate(at(3, 16, 5));
    return [
      date.formatSimpleDateTime(),
      date.formatSimpleDateTimeWithAmPm(),
      date.getFormattedTime(),
      date.getFormattedTime(true),
      date.getSnoozeTime('simple'),
      date.formatForLightbox(),
      date.getWorkflowRunTime(),
      date.weekday(),
      date.forMessage(),
      date.forMessage('MESSAGE'),
      new CorvalineDate(at(17, 8)).formatForSearch(),
    ];
  };
  await i18n.changeLocale('de');
  expect(write()).toEqual([
    '03.02.2027 um 16:05',
    '03.02.2027 um 16:05 Uhr',
    '16:05 Uhr',
    '16:05',
    '16:05 Uhr',
    '03. Feb. um 16:05 Uhr',
    '03.02.2027, 16:05 Uhr',
    'Mittwoch',
    '03.02.2027, 16:05',
    '16:05',
    '08:00 Uhr',
  ]);
  await i18n.changeLocale('en');
  expect(write()).toEqual([
    '03.02.2027 at 16:05',
    '03.02.2027 at 04:05 pm',
    '16:05',
    '16:05',
    '16:05',
    '03. Feb at 16:05',
    '03.02.2027, 16:05',
    'Wednesday',
    '03.02.2027, 16:05',
    '16:05',
    '08:00',
  ]);
  // French takes the branch without "am" and "pm" and gets no "Uhr", so both texts are equal.
  await i18n.changeLocale('fr');
  expect(write().slice(0, 2)).toEqual(['03.02.2027 à 16:05', '03.02.2027 à 16:05']);
});

test('reads texts, uses the present time by default, and returns no text for an invalid one', () => {
  expect(new CorvalineDate(at(3).toISOString()).time()).toBe(at(3).getTime());
  expect(new CorvalineDate(at(3).toString()).time()).toBe(at(3).getTime());
  expect(new CorvalineDate(null).time()).toBe(NOW.getTime());
  // For an invalid date `daysAgo` is NaN, which fails each comparison, so the preview ends in
  // `write` and its empty text.
  const unreadable = new CorvalineDate('soon');
  expect([unreadable.formatSimpleDateTime(), unreadable.asConversationPreview(), unreadable.formatForSearch()]).toEqual(
    ['', '', ''],
  );
});

test('writes English dates if no texts could be loaded', async () => {
  await i18n.changeLocale('de');
  // With `de` gone from `dayjs.Ls`, `getCalendarLanguage` returns undefined although the app's
  // language is German.
  const { en } = dayjs.Ls;
  const loaded = jest.replaceProperty(dayjs, 'Ls', en ? { en } : {});
  expect(new CorvalineDate(at(3)).weekday()).toBe('Wednesday');
  loaded.restore();
});

test('gives date fields their text, and their picker its first value', () => {
  expect(formatDate(getTranslator(), '')).toBe(getTranslator().common.datePlaceholder());
  expect(formatDate(getTranslator(), at(3, 9).toISOString())).toBe(new CorvalineDate(at(3, 9)).formatSimpleDateTime());
  expect(getModalDate()).toEqual(at(17, 1, 1));
  expect(getModalDate(at(3).toISOString())).toEqual(at(3));
});
