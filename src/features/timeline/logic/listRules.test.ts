/*
 * Checks the rules behind the timeline list: the type of a row, paging, the button to the newest
 * entry, grouping, and what still counts as unread below. Most cases are tables of bare objects
 * cast to timeline entries. Where rows are needed, `toDisplayList` runs before `toListRows`, which
 * takes its result newest first and returns rows oldest first. `toListRows` remembers a row for
 * each entry object between calls, so a test of unchanged rows has to pass the same objects again.
 */
import { getPassed } from '@/design/lists/getPassed';
import { getReloadSize, isLastPage } from '@/model/paging';
import type { TimelineObject } from '@/model/timeline';
import { getItemType } from './getItemType';
import { getScrollToEndChange } from './getScrollToEndChange';
import { toDisplayList } from './toDisplayList';
import { getRowKey, toListRows } from './toListRows';

/**
 * With its 37 characters this text earns the ending LONG as payload, footer or note; the 12 of
 * "Hello there!" do not.
 */
const LONG = 'a text of more than thirty characters';
const jpg = { fileName: 'a.jpg' };
const buttons = (count: number) => Array.from({ length: count }, () => ({}));

// Some cases fix which field wins: the content type video/mp4 beats the name a.jpg, and the header
// format IMAGE beats a.pdf. A message with neither text nor files still gets the type for a single
// attachment.
test.each<[string, object]>([
  ['MESSAGE_PAYLOAD', { payload: 'Hello there!' }],
  ['MESSAGE_PAYLOAD_LONG_ATTACHMENTS_SINGLE_IMAGE', { payload: LONG, attachments: [jpg] }],
  ['MESSAGE_ATTACHMENTS_SINGLE_VIDEO', { attachments: [{ contentType: 'video/mp4', fileName: 'a.jpg' }] }],
  ['MESSAGE_ATTACHMENTS_SINGLE', { payload: '', attachments: [] }],
  ['MESSAGE_ATTACHMENTS_MULTIPLE_FOOTER_LONG', { attachments: [jpg, jpg], footer: LONG }],
  [
    'MESSAGE_WHATS_APP_INTERACTIVE_WHATS_APP_HEADER_PAYLOAD_WHATS_APP_BUTTONS_BUTTONS_LONG_3_MESSAGE_PAYLOAD',
    { timelineType: 'MESSAGE_WHATS_APP_QUICK_REPLY', headerPayload: 'Your order', buttons: buttons(3), payload: 'Hi' },
  ],
  [
    'MESSAGE_WHATS_APP_INTERACTIVE_WHATS_APP_HEADER_ATTACHMENT_IMAGE_WHATS_APP_BUTTONS_BUTTONS_MESSAGE_PAYLOAD',
    {
      timelineType: 'MESSAGE_WHATS_APP_INTERACTIVE',
      headerAttachment: { fileName: 'a.pdf' },
      headerFormatType: 'IMAGE',
      buttons: buttons(1),
      payload: 'Hi',
    },
  ],
  [
    'MESSAGE_WHATS_APP_LIST_MESSAGE_PAYLOAD_SECTION_BUTTON',
    { timelineType: 'MESSAGE_WHATS_APP_LIST', payload: 'Hi', listButtonTitle: 'Choose' },
  ],
  ['NOTE_LONG_REACTIONS_LONG', { timelineType: 'NOTE', content: LONG, reactions: buttons(4) }],
  ['MAIL_EXCERPT_SUBJECT', { timelineType: 'MAIL', excerpt: 'Hi', subject: 'Offer' }],
  ['ACTIVITY_LOG', { timelineType: 'OPT_IN_OUT' }],
  ['MESSAGE_WHATS_APP_AD', { timelineType: 'MESSAGE_WHATS_APP_AD', payload: 'Hi' }],
])('the type of a row: %s', (type, entry) => {
  expect(getItemType({ timelineType: 'MESSAGE', ...entry } as TimelineObject)).toBe(type);
});

// A page is the last when `next` is null or repeats `current`, as with 3 and 3. The first case is
// the exception: all three numbers are 0, and more pages are still expected.
test.each([
  [{ current: 0, next: 0, previous: 0 }, false],
  [{ current: 0, next: 1, previous: null }, false],
  [{ current: 6, next: 7, previous: 5 }, false],
  [{ current: 2, next: null, previous: 1 }, true],
  [{ current: 0, next: null, previous: null }, true],
  [{ current: 3, next: 3, previous: 2 }, true],
])('is %j the last page: %s', (page, isLast) => {
  expect(isLastPage(page)).toBe(isLast);
});

test('a refresh loads as many entries as are shown, from 20 to 100', () => {
  expect([0, 3, 57, 250].map((shown) => getReloadSize(shown))).toEqual([20, 20, 57, 100]);
});

test('the button to the newest entry shows far from it, hides near it, and does not change in between', () => {
  // False hides the button, true shows it and undefined leaves it as it is. The gap from 91 to 299
  // keeps it from flickering when the list rests near a single limit.
  expect([0, 90, 91, 299, 300].map(getScrollToEndChange)).toEqual([false, false, undefined, undefined, true]);
});

const me = { id: 'me', messageSource: 'USER' };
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
    ['1_timestmap', 'single', false],
    ['1', 'single', false],
    ['2', 'first', true],
    ['3', 'last', false],
  ]);
  // The known entries are passed as the same objects, because rows are remembered by entry object;
  // equal copies would get new rows.
  const later = toListRows(toDisplayList([at(4), ...entries]), '2');
  // The slice skips the divider, which is built anew on each call, and the new entry 4. Row 3 is
  // replaced because it now has a newer neighbour in its group.
  expect(later.slice(1, 4).map((row, index) => row === rows[index + 1])).toEqual([true, true, false]);
});

// The newest visible row decides: it and everything older are passed, even 1 when only 3 and 2 are
// visible. The id "gone" is in no row and counts as passed too, but with nothing visible nothing
// is.
test.each([
  [
    ['2', '1'],
    ['2', '1', 'gone'],
  ],
  [
    ['3', '2'],
    ['3', '2', '1', 'gone'],
  ],
  [
    ['4', '3'],
    ['4', '3', '2', '1', 'gone'],
  ],
  [[], []],
])('with %j visible, %j no longer count as unread below', (visible, passed) => {
  const { messages } = toDisplayList([at(4), at(3), at(2), at(1)]);
  expect(getPassed(messages.map(getRowKey), ['4', '3', '2', '1', 'gone'], visible)).toEqual(passed);
});
