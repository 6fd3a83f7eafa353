import { act, renderHook, waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { announceReturn } from '@/core/helpers/useReturn';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import '@/core/store/account/account';
import type { ConversationStatusValue } from '@/model/conversation';
import { fetchConversations, getConversationDetails } from '../state/actions';
import { updateConversationStatus } from '../state/batchActions';
import { getAppliedFilters, getFlatFilters } from '../state/filterSelectors';
import { setFilters } from '../state/filters';
import '../state/inbox';
import { selectFilteredConversations } from '../state/selectFilteredConversations';
import { getInboxConversationById } from '../state/selectors';
import '../state/selection';
import { withStore } from '../../../../test/withStore';
import type { InboxFilters } from '../state/types';
import { useConversations } from './useConversations';

// `sleep` delays each answer, so that loading placeholders do not flicker. Thirty pages would take half a minute.
jest.mock('@/core/helpers/sleep', () => ({ sleep: async () => {} }));

beginWithPlatform({ size: 'large' });
beforeEach(async () => {
  platform.control.clearFaults();
  await store.dispatch(reset());
});

const getIds = (status: ConversationStatusValue = 'OPEN') =>
  selectFilteredConversations(store.getState(), status).map(({ id }) => id);
const getStatus = (id = '') => getInboxConversationById(store.getState(), id)?.status;

/** Renders the hook for one list and waits for its first load. */
async function open(filters?: Partial<InboxFilters>) {
  if (filters) act(() => void store.dispatch(setFilters({ filters })));
  const { result } = renderHook(() => useConversations(filters?.status), withStore);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
}

/** The ids that the platform lists for the present filters, in its order. */
async function ask() {
  const { data } = await RestApi.getV2Conversations({
    filters: getFlatFilters(store.getState()),
    page: 0,
    size: 10_000,
    cache: false,
  });
  return data.items.map(({ id }) => id);
}

const close = (ids: string[]) => store.dispatch(updateConversationStatus({ ids, status: 'DONE' }));

test('loads all pages of a filtered list, without missing one while others are closed', async () => {
  const list = await open({ conversationType: ['INSTAGRAM'] });
  expect(getIds()).toHaveLength(15);
  for (let page = 1; list.current.page.next; page += 1) {
    if (page % 8 === 0) await act(() => close(getIds().slice(0, 4)));
    await act(() => list.current.next());
  }
  const all = await ask();
  expect(all.length).toBeGreaterThan(300);
  expect(getIds()).toEqual(all);

  // After a refresh the list must find its end again.
  await act(() => list.current.refresh());
  expect(getIds()).toEqual(all);
  expect(list.current.page.next).toBeNull();
}, 60_000);

test('goes on with the next rows when the user closes all that are loaded', async () => {
  const list = await open();
  const shown = getIds();
  platform.control.fault({ request: 'PATCH /v1/conversations/status', delay: 100 });
  await act(async () => {
    const closing = close(shown);
    expect(getIds()).toEqual([]);
    await closing;
  });
  // Not the empty face of the list: there are others.
  expect(list.current.isLoading).toBe(true);
  await waitFor(() => expect(list.current.isLoading).toBe(false));
  expect(getIds()).toEqual((await ask()).slice(0, 15));
});

test('misses no row if others have left the list and the app does not know it yet', async () => {
  const list = await open();
  await act(() => list.current.next());
  const closed = getIds().slice(3, 7);
  for (const conversationId of closed) platform.control.colleagueChangesStatus({ conversationId, status: 'DONE' });
  await act(() => list.current.next());
  const left = getIds().filter((id) => !closed.includes(id));
  expect(left).toEqual((await ask()).slice(0, left.length));
  expect(left.length).toBeGreaterThan(40);
});

test('brings no row back with a further page that is answered after a newer refresh', async () => {
  const list = await open();
  const [, , closed = ''] = getIds().reverse();
  platform.control.fault({ request: 'GET /v6/conversations', delay: 600, after: true });
  let late = Promise.resolve();
  act(() => {
    late = list.current.next();
  });
  await waitFor(() => expect(platform.control.received('GET /v6/conversations').at(-1)?.url).toContain('size=30'));
  platform.control.colleagueChangesStatus({ conversationId: closed, status: 'DONE' });
  await act(() => list.current.refresh());
  await act(() => late);
  expect(getIds()).toEqual((await ask()).slice(0, getIds().length));
  expect(getIds().length).toBeGreaterThan(15);
});

test('misses no row of the next pages if the user has opened conversations from further down', async () => {
  const list = await open({ sortBy: { OPEN: 'OLDEST' } });
  const all = await ask();
  await act(() => Promise.all(all.slice(60, 75).map((id) => store.dispatch(getConversationDetails(id)))));
  await act(() => list.current.next());
  await act(() => list.current.next());
  expect(getIds().slice(0, 45)).toEqual(all.slice(0, 45));
});

test('refreshes all rows that were loaded, then loads the page after them', async () => {
  const list = await open();
  await act(() => list.current.next());
  await act(() => list.current.next());
  const shown = getIds();
  expect(shown).toHaveLength(45);
  const [closed = '', written = ''] = [shown[20], shown[40]];
  platform.control.colleagueChangesStatus({ conversationId: closed, status: 'DONE' });
  platform.control.customerWrites({ conversationId: written, text: 'Hallo?' });

  // A return to the foreground, with a pull to refresh right after it.
  act(() => {
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await act(() => list.current.refresh());

  const all = await ask();
  expect(getIds()).toEqual(all.slice(0, 45));
  expect(getIds()[0]).toBe(written);
  expect(getInboxConversationById(store.getState(), closed)?.contact).toBeDefined();
  await act(() => list.current.next());
  expect(getIds()).toEqual(all.slice(0, 60));
});

test.each(['OLDEST', 'LONGEST_WAITING'] as const)(
  'updates the order after a change if the list is sorted by %s',
  async (sorting) => {
    const list = await open({ sortBy: { OPEN: sorting } });
    await act(() => list.current.next());
    const [first = ''] = getIds();
    platform.control.colleagueAnswers({ conversationId: first, text: 'Gerne.' });
    await act(() => list.current.refresh());
    expect(getIds()).toEqual((await ask()).slice(0, 30));
    expect(getIds()).not.toContain(first);
  },
);

test.each(['NEWEST', 'LONGEST_WAITING'] as const)(
  'asks for as much as the user has paged to, however many customers write meanwhile: %s',
  async (sorting) => {
    const list = await open({ sortBy: { OPEN: sorting } });
    await act(() => list.current.next());
    const others = (await ask()).slice(30, 50);
    const before = platform.control.received('GET /v6/conversations').length;
    for (const id of others) {
      platform.control.customerWrites({ conversationId: id, text: 'Hallo?' });
      await act(() => store.dispatch(getConversationDetails(id)));
      await act(() => list.current.refresh());
    }
    const sizes = platform.control
      .received('GET /v6/conversations')
      .slice(before)
      .map(({ url }) => new URL(url, 'http://x').searchParams.get('size'));
    expect(new Set(sizes)).toEqual(new Set(['30']));
    // The details of a row can load during the refresh. They count as news, and keep the row although the answer lacks it.
    expect(getIds().slice(0, 30)).toEqual((await ask()).slice(0, 30));
  },
);

test('ignores the answer to a request with other filters', async () => {
  const list = await open();
  for (const delay of [100, 1000]) platform.control.fault({ request: 'GET /v6/conversations', delay });
  let earlier: Promise<unknown> = Promise.resolve();
  act(() => {
    earlier = list.current.refresh();
  });
  act(() => {
    store.dispatch(setFilters({ filters: { sortBy: { OPEN: 'OLDEST' } } }));
  });
  await act(() => earlier);
  expect(getIds()).toEqual([]);
  await waitFor(() => expect(getIds()).toHaveLength(15));
  expect(getIds()).toEqual((await ask()).slice(0, 15));
});

test('loads further pages of a new list although one of the old list is still under way', async () => {
  const list = await open();
  platform.control.fault({ request: 'GET /v6/conversations', delay: 1000 });
  let late = Promise.resolve();
  act(() => {
    late = list.current.next();
  });
  act(() => {
    store.dispatch(setFilters({ filters: { sortBy: { OPEN: 'OLDEST' } } }));
  });
  await waitFor(() => expect(getIds()).toHaveLength(15));
  await act(() => list.current.next());
  expect(getIds()).toHaveLength(30);
  await act(() => late);
  expect(getIds()).toEqual((await ask()).slice(0, 30));
});

test('a further page that arrives after a change of the workspace loads no more pages there', async () => {
  const list = await open();
  await act(() => list.current.next());
  platform.control.fault({ request: 'GET /v6/conversations', delay: 600 });
  let late = Promise.resolve();
  act(() => {
    late = list.current.next();
  });
  await act(() => store.dispatch(reset()));
  await open();
  expect(getIds()).toHaveLength(15);
  await act(() => late);
  expect(getIds()).toHaveLength(15);
});

test.each([
  { status: 503, count: 2 },
  { status: 400, count: 1 },
])('after a return to the app, a load that fails with $status is sent $count times', async ({ status, count }) => {
  await open();
  const getCount = () => platform.control.received('GET /v6/conversations').length;
  const before = getCount();
  platform.control.fault({ request: 'GET /v6/conversations', status });
  await act(async () => announceReturn());
  await waitFor(() => expect(getCount()).toBe(before + count));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(getCount()).toBe(before + count);
});

test('keeps the rows of other tabs, but drops all rows when the filters change', async () => {
  await open();
  const shown = getIds();
  const count = platform.startCounting();
  await open({ status: 'SNOOZED' });
  // The list of the other tab stays mounted, and must not load.
  expect(count('GET /v6/conversations')).toBe(1);
  expect(getIds('SNOOZED')).toEqual((await ask()).slice(0, 15));
  expect(getIds()).toEqual(shown);
  act(() => {
    store.dispatch(setFilters({ filters: { status: 'OPEN', readStatus: 'UNREAD' } }));
  });
  expect(getIds()).toEqual([]);
});

test('a change is not overwritten by the answer to an earlier request', async () => {
  const load = () => store.dispatch(fetchConversations({ filters: getAppliedFilters(store.getState()) }));
  await load();
  const [first = '', second = ''] = getIds();
  platform.control.fault({ request: 'GET /v6/conversations', delay: 300 });
  // This answer arrives after the user's change, but has the old status.
  const late = load();
  const details = store.dispatch(getConversationDetails(second));
  platform.control.fault({ request: 'PATCH /v1/conversations/status', delay: 900, status: 500 });
  const closing = close([first, second]);
  await Promise.all([late, details]);
  expect([first, second].map(getStatus)).toEqual(['DONE', 'DONE']);

  // The platform has not finished the change yet: this load still gets the old status.
  await load();
  expect(getStatus(first)).toBe('DONE');
  await closing;
  // After the error nobody knows whether the change was made: the app asks for the records.
  expect([first, second].map(getStatus)).toEqual(['DONE', 'DONE']);
  await waitFor(() => expect([first, second].map(getStatus)).toEqual(['OPEN', 'OPEN']));
  await load();
  expect(getIds()).toContain(first);
});
