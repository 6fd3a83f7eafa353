import { startPlatform } from '@/core/api/testing/startPlatform';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { getNextPage, isLastPage } from '@/model/paging';
import type { TimelineObject } from '@/model/timeline';
import { markAsRead } from '../actions/markAsRead';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { getTimeline } from './actions';
import { addEntityToChat, addSnoozeStatusActivityLogEntityToChat, clearChat } from './chat';
import {
  getChatHelpers,
  getChatMessages,
  getChatMessagesWithDateDividers,
  getChatPage,
  getChatSize,
} from './selectors';

let platform: Awaited<ReturnType<typeof startPlatform>>;
beforeAll(async () => {
  platform = await startPlatform();
});
afterAll(() => platform.stop());
afterEach(async () => {
  platform.control.clearFaults();
  await store.dispatch(reset());
});

const getTimelines = () => platform.control.world.workspaces.get(platform.workspaceIds[0])?.timelines ?? new Map();
/** Conversations with so many entries, with all their keys as the platform has them, newest first. */
function findConversations(min: number, max: number) {
  const found = [...getTimelines()].filter(([, entries]) => entries.length >= min && entries.length <= max);
  return found.map(([id]) => id as string);
}
const getStoredKeys = (id: string) => (getTimelines().get(id) ?? []).map(getIdFromTimelineObject).toReversed();
const getKeys = (id: string) => getChatMessages(store.getState(), id).map(getIdFromTimelineObject);

const reload = (id: string, page = 0, size = 20) =>
  store.dispatch(getTimeline({ id, page, size, keepPage: true, cache: { override: true } }));
async function loadOlder(id: string, startPage = 0, count = Number.POSITIVE_INFINITY) {
  for (let left = count; left > 0 && !isLastPage(getChatPage(store.getState(), id)); left--)
    await store.dispatch(
      getTimeline({ id, page: getNextPage(startPage, getChatPage(store.getState(), id)), size: 20 }),
    );
}

test('no entry is missing after a jump to an older page and the way back', async () => {
  const [id = ''] = findConversations(150, 400);
  await reload(id);
  await loadOlder(id, 0, 1);
  await reload(id, 5, 60);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(100, 120));
  await loadOlder(id, 5, 1);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(100, 140));

  await reload(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(0, 20));
  await loadOlder(id);
  expect(getKeys(id)).toEqual(getStoredKeys(id));
});

test('a late answer of a timeline that was left is dropped, and conversations do not mix', async () => {
  const [first = '', second = ''] = findConversations(150, 700);
  platform.control.fault({ request: `GET /v9/conversations/${first}/timeline`, delay: 200 });
  const late = reload(first, 3);
  await reload(second);
  store.dispatch(clearChat(first));
  await reload(first);
  await late;
  expect(getKeys(first)).toEqual(getStoredKeys(first).slice(0, 20));
  expect(getKeys(second)).toEqual(getStoredKeys(second).slice(0, 20));
  expect(getChatHelpers(store.getState(), first)).toEqual({ isLoading: false, isError: false });
});

const toMessage = (id: string) =>
  ({ timelineType: 'MESSAGE', id, timestamp: new Date().toISOString() }) as TimelineObject;
const hear = (conversationId: string, ...update: TimelineObject[]) =>
  store.dispatch(addEntityToChat({ id: conversationId, update, isNew: true }));

test('a reload removes what was deleted, and nothing that was told while it was under way', async () => {
  const [id = ''] = findConversations(200, 300);
  const entries = getTimelines().get(id) as TimelineObject[];
  await reload(id);
  await loadOlder(id, 0, 2);
  hear(id, toMessage('deleted while nobody told'));
  const [record] = getChatMessages(store.getState(), id).slice(5);

  entries.splice(-1, 1);
  const loading = reload(id, 0, 60);
  hear(id, toMessage('new'));
  await loading;
  expect(getKeys(id)).toEqual(['new', ...getStoredKeys(id).slice(0, 60)]);
  // The same record, not an equal one: its row is not drawn anew.
  expect(getChatMessages(store.getState(), id)).toContain(record);
});

test('no entry is missing between what is shown and what was told after a long absence', async () => {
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

test('while an older part is shown nothing new stands under it, and no page of another part joins it', async () => {
  const [id = ''] = findConversations(150, 400);
  await reload(id, 5);
  hear(id, ...platform.control.customerWrites({ conversationId: id, text: 'Today' }));
  // It has moved everything on by one.
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(101, 121));

  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, delay: 200 });
  const late = store.dispatch(getTimeline({ id, page: 6, size: 20 }));
  store.dispatch(clearChat(id));
  await reload(id);
  await late;
  expect(getKeys(id)).toEqual(getStoredKeys(id).slice(0, 20));
});

test('failed and aborted loads keep what is there', async () => {
  const [id = ''] = findConversations(40, 100);
  await reload(id);
  const load = reload(id);
  load.abort();
  await load;
  expect(getChatHelpers(store.getState(), id)).toEqual({ isLoading: false, isError: false });
  platform.control.fault({ request: 'GET /v9/*', status: 500 });
  await reload(id);
  expect(getChatHelpers(store.getState(), id)).toEqual({ isLoading: false, isError: true });
  expect(getChatSize(store.getState(), id)).toBe(20);
});

test('a snooze told live is shown once, and only where the timeline is loaded', () => {
  const activityLog = { timelineType: 'SNOOZE_EXPIRED', timestamp: '2024-03-01T10:00:00.250Z' } as const;
  const tell = (timestamp = activityLog.timestamp as string) =>
    store.dispatch(
      addSnoozeStatusActivityLogEntityToChat({ conversationId: 'a', activityLog: { ...activityLog, timestamp } }),
    );
  tell();
  expect(getKeys('a')).toEqual([]);
  store.dispatch(getTimeline.pending('request', { id: 'a' }));
  tell();
  tell();
  tell('2024-03-01T10:00:00.000Z');
  expect(getKeys('a')).toHaveLength(1);
});

test('marks are tried once for each reason while they fail, and again when there is a new one', async () => {
  const [id = ''] = findConversations(40, 100);
  await reload(id);
  const write = () => platform.control.customerWrites({ conversationId: id, text: 'Hello?' });
  for (let count = 0; count < 3; count++) write();
  await reload(id);

  let reason = 'opened';
  let last: string | undefined;
  /** As a screen does: each newest unread entry is marked. */
  const follow = () => {
    const [newest] = getChatMessagesWithDateDividers(store.getState(), id).unread;
    if (newest === last) return;
    last = newest;
    if (newest) markAsRead(id, newest, reason);
  };
  const countMarks = async (act: () => unknown) => {
    const count = platform.startCounting();
    await act();
    last = undefined;
    follow();
    await new Promise((resolve) => setTimeout(resolve, 300));
    return count('PUT /v1/messages/*/read');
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
  expect(getUnread()).toBe(unread + 1);

  platform.control.clearFaults();
  expect(await countMarks(() => (reason = 'connected'))).toBe(unread + 1);
  expect(getUnread()).toBe(0);
  unsubscribe();
});
