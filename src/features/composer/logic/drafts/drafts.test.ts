/*
 * Checks how lists of drafts and sent messages are grouped by day, how their times read and which
 * line of text previews them. The first two depend on the present day, so the clock stands at a
 * fixed Friday unless a test moves it.
 */
import { getTranslator } from '@/i18n/getTranslator';
import { groupByRecentDates } from './groupByRecentDates';
import { formatDraftsListItemTime, formatSentMessageTime } from './listItemTime';
import { getPreviewForDraftsListItem, getPreviewForSentMessage } from './previews';

const t = getTranslator();
/**
 * A day of May 2026 (months count from 0) at five past the hour in local time. Groups and texts
 * use local time as well, so the results are the same in every time zone.
 */
const at = (day: number, hour = 9) => new Date(2026, 4, day, hour, 5).toISOString();

// May 2026 began on a Friday.
const FRIDAY = new Date(2026, 4, 15, 18);
const SUNDAY = new Date(2026, 4, 17, 18);

beforeEach(() => jest.useFakeTimers({ now: FRIDAY }));
afterEach(() => jest.useRealTimers());

const group = (...dates: string[]) => groupByRecentDates(dates, (date) => date);

// The week of Friday the 15th began on Sunday the 10th, so the 11th and 13th have their own groups
// and the 9th is already older.
test('each day of the present week has its group, newest first, and all earlier days share one', () => {
  const dates = [at(2), at(11), at(13, 8), at(9), at(13, 20)];
  expect(group(...dates)).toEqual([
    ['Wed May 13 2026', [at(13, 20), at(13, 8)]],
    ['Mon May 11 2026', [at(11)]],
    ['older', [at(9), at(2)]],
  ]);
});

test('on a Sunday, the first day of the week, drafts of yesterday are in the group of earlier days', () => {
  jest.setSystemTime(SUNDAY);
  expect(group(at(16))).toEqual([['older', [at(16)]]]);
  // Yesterday is named as such although it belongs to the week before.
  expect(formatDraftsListItemTime(t, at(16))).toBe("Last edited, yesterday 09:05 o'clock");
});

test.each([
  [15, '09:05'],
  [14, 'Yesterday, 09:05'],
  [11, 'Monday, 09:05'],
  [9, '09.05.2026, 09:05'],
])('the time of a message sent on day %i', (day, text) => {
  expect(formatSentMessageTime(t, at(day))).toBe(text);
});

const names = (count: number) => Array.from({ length: count }, (_, index) => ({ name: `${index}.pdf` }));

// Blanks do not count as a text here, so the file's name is shown instead.
test.each([
  ['a text', { type: 'TEXT_MESSAGE', payload: 'Hallo', files: names(1) }, 'Hallo'],
  ['blanks and a file', { type: 'TEXT_MESSAGE', payload: '  ', files: names(1) }, '0.pdf'],
  ['several files', { type: 'TEXT_MESSAGE', payload: '', files: names(3) }, '3 Files'],
  ['nothing', { type: 'TEXT_MESSAGE', payload: '' }, ''],
  ['a note', { type: 'NOTE', payload: 'Rückruf' }, 'Rückruf'],
] as const)('the preview of a draft with %s', (_, draft, text) => {
  expect(getPreviewForDraftsListItem(t, draft as never)).toBe(text);
});

const files = (count: number) => Array.from({ length: count }, (_, index) => ({ fileName: `${index}.pdf` }));

// Unlike in drafts, a payload of blanks counts as a text and hides the file. Only mails and plain
// messages fall back to their files; an interactive message without text gives an empty line.
test.each([
  [{ timelineType: 'MAIL', text: '', attachments: files(1) }, '0.pdf'],
  [{ timelineType: 'MAIL', text: '', attachments: files(2) }, '2 Files'],
  [{ timelineType: 'MAIL', text: '', attachments: [] }, 'HTML e-mail'],
  [{ timelineType: 'MESSAGE', payload: ' ', attachments: files(1) }, ' '],
  [{ timelineType: 'MESSAGE_WHATS_APP_INTERACTIVE', payload: '', attachments: files(1) }, ''],
  [{ timelineType: 'UNSUPPORTED_MESSAGE', payload: 'x' }, 'Message not supported'],
  [{ timelineType: 'NOTE', content: 'Rückruf' }, 'Rückruf'],
])('the preview of sent %j', (entry, text) => {
  expect(getPreviewForSentMessage(t, entry as never)).toBe(text);
});
