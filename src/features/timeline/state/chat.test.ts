import { waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { sleep } from '@/core/helpers/sleep';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { isLastPage } from '@/model/paging';
import type { ActivityLogEntry, TimelineObject } from '@/model/timeline';
import { loadOlderEntries } from '../actions/loadOlderEntries';
import { markAsRead } from '../actions/markAsRead';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { getTimeline, reactToMessage } from './actions';
import { addEntityToChat, addSnoozeStatusActivityLogEntityToChat, clearChat } from './chat';
import {
  getChatHelpers,
  getChatMessage,
  getChatMessages,
  getChatMessagesWithDateDividers,
  getChatPage,
  getChatSize,
} from './selectors';

beginAnew();

/** The ids of the conversations with this number of entries. */
function findConversations(min: number, max: number) {
  const found = [...platform.workspace.timelines].filter(
    ([, entries]) => entries.length >= min && entries.length <= max,
  );
  return found.map(([id]) => id);
}
const getStored = (id: string) => platform.workspace.timelines.get(id) ?? [];
const getStoredKeys = (id: string) => getStored(id).map(getIdFromTimelineObject).toReversed();
const getKeys = (id: string) => getChatMessages(store.getState(), id).map(getIdFromTimelineObject);

const reload = (id: string, page = 0, size = 20) =>
  store.dispatch(getTimeline({ id, page, size, keepPage: true, cache: { override: true } }));
async function loadOlder(id: string, count = Number.POSITIVE_INFINITY) {
  for (let left = count; left > 0 && !isLastPage(getChatPage(store.getState(), id)); left--) await loadOlderEntries(id);
}

test('no entry is missing after a jump to an older page and back', async () => {
  const [id = ''] = findConversations(150, 400);
  await reload(id);
  await loadOlder(id, 1);
  await reload(id, 5);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(100, 120));
  await loadOlder(id, 1);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(100, 140));

  await reload(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(0, 20));
  await loadOlder(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id));
});

test.each([
  { news: 'few were deleted', startPage: 0, deleted: 3, added: 0 },
  { news: 'more than a page was deleted', startPage: 0, deleted: 30, added: 0 },
  { news: 'few were deleted and few are new', startPage: 0, deleted: 5, added: 7 },
  { news: 'few were deleted, after a jump', startPage: 5, deleted: 3, added: 0 },
  { news: 'more than a page was deleted, after a jump', startPage: 5, deleted: 30, added: 0 },
  { news: 'more than a page is new, after a jump', startPage: 5, deleted: 0, added: 70 },
])('no older entry is missing although nobody told that $news', async ({ startPage, deleted, added }) => {
  const loads = jest.spyOn(RestApi, 'getTimeline').mockClear();
  const [id = ''] = findConversations(200, 500);
  await reload(id, startPage);
  await loadOlder(id, 1);
  for (let round = 0; round < 2; round++) {
    getStored(id).splice(-deleted, deleted);
    for (let count = 0; count < added; count++) platform.control.customerWrites({ conversationId: id, text: '…' });
    await loadOlder(id, 1);
  }
  await loadOlder(id);
  const stored = getStoredKeys(id);
  const shown = getKeys(id).filter((key) => stored.includes(key));
  expect(shown.length).toBeGreaterThan(50);
  expect(shown).toEqual(stored.slice(-shown.length));
  // Outdated kept answers must not lead to and fro between two pages.
  expect(loads.mock.calls.length).toBeLessThan(100);
});

test('a late answer from before a jump is ignored, and conversations stay separate', async () => {
  const [first = '', second = ''] = findConversations(150, 700);
  platform.control.fault({ request: `GET /v9/conversations/${first}/timeline`, delay: 200 });
  const late = reload(first, 3);
  await reload(second);
  store.dispatch(clearChat(first));
  await reload(first);
  await late;
  expect(getKeys(first)).toEqual(getStoredKeys(first).slice(0, 20));
  expect(getKeys(second)).toEqual(getStoredKeys(second).slice(0, 20));
  expect(getChatHelpers(store.getState(), first)).toMatchObject({ isLoading: false, isError: false });
});

const toMessage = (id: string) =>
  ({ timelineType: 'MESSAGE', id, timestamp: new Date().toISOString() }) as TimelineObject;
const hear = (conversationId: string, ...update: TimelineObject[]) =>
  store.dispatch(addEntityToChat({ id: conversationId, update, isNew: true }));

test('a refresh removes deleted entries, but no entry that arrived during it', async () => {
  const [id = ''] = findConversations(200, 300);
  const entries = getStored(id);
  await reload(id);
  await loadOlder(id, 2);
  hear(id, toMessage('deleted while nobody told'));
  const [record] = getChatMessages(store.getState(), id).slice(5);

  entries.splice(-1, 1);
  const loading = reload(id, 0, 60);
  hear(id, toMessage('new'));
  await loading;
  const [newest, ...others] = getKeys(id);
  expect(newest).toBe('new');
  expect(others.length).toBeGreaterThanOrEqual(60);
  expect(others).toEqual(getStoredKeys(id).slice(0, others.length));
  // The same object, so that the row does not render again.
  expect(getChatMessages(store.getState(), id)).toContain(record);
});

test('after a long lost connection no entry is missing between the loaded ones and new live ones', async () => {
  const [id = ''] = findConversations(40, 100);
  await reload(id);
  let news: TimelineObject[] = [];
  for (let count = 0; count < 130; count++) news = platform.control.customerWrites({ conversationId: id, text: '…' });
  hear(id, ...news);
  await reload(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(0, 20));
  await loadOlder(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id));
});

test('while an older page is shown, neither new messages nor late answers are added to it', async () => {
  const [id = ''] = findConversations(150, 400);
  await reload(id, 5);
  hear(id, ...platform.control.customerWrites({ conversationId: id, text: 'Today' }));
  // The new message has shifted all pages by one entry.
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(101, 121));

  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, delay: 200 });
  const late = store.dispatch(getTimeline({ id, page: 6, size: 20 }));
  store.dispatch(clearChat(id));
  await reload(id);
  await late;
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(0, 20));
});

test('failed and aborted loads keep the loaded entries', async () => {
  const [id = ''] = findConversations(40, 100);
  await reload(id);
  const load = reload(id);
  load.abort();
  await load;
  expect(getChatHelpers(store.getState(), id)).toMatchObject({ isLoading: false, isError: false });
  platform.control.fault({ request: 'GET /v9/*', status: 500 });
  await reload(id);
  expect(getChatHelpers(store.getState(), id)).toMatchObject({ isLoading: false, isError: true });
  expect(getChatSize(store.getState(), id)).toBe(20);
});

test.each([
  ['an old message', 0],
  ['an old message after a jump', 5],
])('a reaction to %s that got no answer shows only until the platform is asked again', async (_, startPage) => {
  const [id = ''] = findConversations(150, 400);
  await reload(id, startPage);
  await loadOlder(id);
  const message = getChatMessages(store.getState(), id).findLast((entry) => 'deliveryStatus' in entry);
  const getMessage = () => getChatMessage(store.getState(), id, message?.id);
  platform.control.fault({ request: 'POST /v3/messages/*/reactions', status: 503 });
  await store.dispatch(reactToMessage({ id: message?.id ?? '', conversationId: id, emoji: '👍' }));
  expect(getMessage()).not.toEqual(message);
  await waitFor(() => expect(getMessage()).toEqual(message));
});

test('a snooze from a live event is shown once, and not before the timeline has begun to load', () => {
  const tell = (fields: object = {}) => {
    const snooze = { timelineType: 'SNOOZE_DELETED_BY_USER', timestamp: '2024-03-01T10:00:00.250Z', ...fields };
    store.dispatch(
      addSnoozeStatusActivityLogEntityToChat({ conversationId: 'a', activityLog: snooze as ActivityLogEntry }),
    );
  };
  tell();
  expect(getKeys('a')).toEqual([]);
  store.dispatch(getTimeline.pending('request', { id: 'a' }));
  tell();
  // The same change under another key.
  const changedByUser = { id: 'ada' };
  tell({ changedByUser });
  tell({ changedByUser, timestamp: '2024-03-01T10:00:00.000Z' });
  expect(getKeys('a')).toHaveLength(1);
});

test('marking as read is tried once for each reason while it fails', async () => {
  const [id = ''] = findConversations(40, 100);
  await reload(id);
  const write = () => platform.control.customerWrites({ conversationId: id, text: 'Hello?' });
  for (let count = 0; count < 3; count++) write();
  await reload(id);

  let reason = 'opened';
  let last: readonly string[] | undefined;
  /** Does the same as the screen: marks all unread entries whenever the timeline has changed. */
  const follow = () => {
    const { unread } = getChatMessagesWithDateDividers(store.getState(), id);
    if (unread === last) return;
    last = unread;
    for (const entry of unread) void markAsRead(id, entry, reason);
  };
  const countMarks = async (act: () => unknown) => {
    const count = platform.startCounting();
    await act();
    last = undefined;
    follow();
    // Until no further request follows: a busy machine takes its time.
    let marks = -1;
    while (marks !== count('PUT /v1/messages/*/read')) {
      marks = count('PUT /v1/messages/*/read');
      await sleep(300);
    }
    return marks;
  };
  const getUnread = () => getChatMessagesWithDateDividers(store.getState(), id).unread.length;
  const unsubscribe = store.subscribe(follow);
  const unread = getUnread();
  expect(unread).toBeGreaterThanOrEqual(3);

  platform.control.fault({ request: 'PUT /v1/messages/*/read', status: 503, times: 1000 });
  expect(await countMarks(() => {})).toBe(unread);
  expect(await countMarks(() => {})).toBe(0);
  expect(await countMarks(() => (reason = 'focused'))).toBe(unread);
  write();
  expect(await countMarks(() => reload(id))).toBe(unread + 1);
  await waitFor(() => expect(getUnread()).toBe(unread + 1));

  platform.control.clearFaults();
  expect(await countMarks(() => (reason = 'connected'))).toBe(unread + 1);
  await waitFor(() => expect(getUnread()).toBe(0));
  unsubscribe();
});
