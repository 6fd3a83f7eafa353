/*
 * Runs `useChatTimeline` in a route against a simulated platform and checks which pages it
 * requests and which entries reach the store. Chat puts the latest result of the hook into
 * `timeline`, through which the tests load older pages, refresh and retry. Faults and new messages
 * come from `platform.control`, which also tells which requests have arrived. A sheet on top of
 * the chat interrupts loads, and closing it resumes them.
 */
import { act, waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { announceReturn } from '@/core/helpers/useReturn';
import { navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../test/renderRoutes';
import { findEntryPage } from '../actions/findEntryPage';
import { isChatMessage } from '../logic/isChatMessage';
import { getChatHelpers, getChatMessage, getChatMessages, getChatSize } from '../state/selectors';
import { useChatTimeline } from './useChatTimeline';

/**
 * Chosen anew before each test. Chat reads it while rendering, so it has to be set before `open`.
 */
let id: string;
let length: number;
/**
 * Replaced at each render of Chat. Read it again after an `act` instead of keeping a copy, whose
 * flags would be those of an earlier render.
 */
let timeline: ReturnType<typeof useChatTimeline>;

function Chat() {
  timeline = useChatTimeline(id);
  return null;
}
const Sheet = () => null;

beginAnew();
beforeEach(() => {
  const { workspace } = platform;
  // More than 130 entries leave room for several older pages and for a refresh that cannot cover
  // them all with its 100.
  [id, { length }] = [...workspace.timelines].find(([, entries]) => entries.length > 130) ?? ['', []];
});

const shown = () => getChatSize(store.getState(), id);
/** The page and the size of each request so far. */
const asked = () =>
  platform.control.received(`GET /v9/conversations/${id}/timeline`).map(({ url }) => {
    const query = new URL(url, platform.origin).searchParams;
    return { page: Number(query.get('page')), size: Number(query.get('size')) };
  });
const open = (params = {}) => renderRoutes({ Chat, Sheet }).open('Chat', { conversationId: id, ...params });
const isShown = (count: number) => waitFor(() => expect(shown()).toBe(count));
const customerWrites = (count: number) => {
  for (let one = 0; one < count; one++) platform.control.customerWrites({ conversationId: id, text: `${one}` });
};

test('a refresh loads all shown entries again, and older pages load up to the last one', async () => {
  await open();
  await isShown(20);
  await act(() => timeline.next());
  await act(() => timeline.next());
  await act(() => timeline.refresh());
  // With 20 shown, page 0 of size 40 brings entries 0 to 39. With 40 shown, page 1 of size 30
  // brings 30 to 59: ten known ones and 20 new. The refresh then asks for all 60 at once.
  expect(asked()).toEqual([
    { page: 0, size: 20 },
    // Older pages begin with an entry that is shown already.
    { page: 0, size: 40 },
    { page: 1, size: 30 },
    { page: 0, size: 60 },
  ]);

  while (!timeline.isLastPage) await act(() => timeline.next());
  expect(shown()).toBe(length);
  const count = asked().length;
  await act(() => timeline.next());
  // On the last page, `next` sends no request.
  expect(asked()).toHaveLength(count);
  await act(() => timeline.refresh());
  // More than 130 entries are shown by now, but the refresh asks for just 100.
  expect(asked().at(-1)).toEqual({ page: 0, size: 100 });
});

test('older pages load though new messages have shifted them', async () => {
  await open();
  await isShown(20);
  for (const count of [15, 15]) {
    customerWrites(count);
    await act(() => timeline.refresh());
  }
  // 20 from the start and twice 15 new ones. The older entries have moved by 30 places, so the
  // next page must be worked out from what is shown, not from the number of pages loaded.
  expect(shown()).toBe(50);
  await act(() => timeline.next());
  expect(shown()).toBeGreaterThanOrEqual(70);
});

test('a search result opens its own page, and a refresh does not replace it by the newest entries', async () => {
  await open({ page: 4, isFromSearch: true });
  await isShown(20);
  await act(() => timeline.next());
  await act(() => timeline.refresh());
  // Page 4 of size 20 holds entries 80 to 99, and page 4 of size 24 holds 96 to 119, which
  // overlaps by four and adds 20. The refresh leaves no third request.
  expect(asked()).toEqual([
    { page: 4, size: 20 },
    { page: 4, size: 24 },
  ]);
});

test('a second jump loads its entries though they have the same page number as those of the first', async () => {
  await open({ page: 2, isFromSearch: true });
  await isShown(20);
  // New messages move an entry of the page before to this one.
  const entries = platform.workspace.timelines.get(id)?.toReversed() ?? [];
  // Entries 20 to 39 form page 1. The 20 messages that follow push the wanted one to 40 to 59,
  // which is page 2, the page already open.
  const wanted = entries.slice(20, 40).find(isChatMessage)?.id ?? '';
  customerWrites(20);
  forgetAnswers();
  await act(async () => navigationRef.navigate('Sheet' as never));
  const page = await act(() => findEntryPage(id, wanted, RestApi.getMessagePageIndex, () => true));
  // The number is the same as before, so a change of page cannot be what starts the second load.
  expect(page).toBe(2);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(getChatMessage(store.getState(), id, wanted)).toBeDefined());
});

test('missed messages load also after a jump to an entry of the newest page', async () => {
  await open({ isFromSearch: true });
  await isShown(20);
  customerWrites(1);
  // The single missed message has to arrive without a call to `refresh`.
  act(announceReturn);
  await isShown(21);
});

test('the page of a search result that could not load does so when the connection is back', async () => {
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 503 });
  await open({ page: 4, isFromSearch: true });
  await waitFor(() => expect(timeline.isError).toBe(true));
  // The fault is used up by the first load, so this attempt succeeds without anything being reset.
  act(announceReturn);
  await isShown(20);
});

test('a first load that was aborted by a sheet starts again when the sheet closes', async () => {
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, delay: 3000 });
  await open();
  // The request has to be on its way before the sheet opens, or there would be nothing to abort.
  await waitFor(() => expect(asked()).toHaveLength(1));
  await act(async () => navigationRef.navigate('Sheet' as never));
  await waitFor(() => expect(getChatHelpers(store.getState(), id).isLoading).toBe(false));
  // An abort is not a failure: it leaves no error, and no entries either.
  expect([timeline.isError, getChatMessages(store.getState(), id)]).toEqual([false, []]);

  await act(async () => navigationRef.goBack());
  await isShown(20);
});

test('an older page that was aborted by a sheet loads when the sheet closes', async () => {
  await open();
  await isShown(20);
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, delay: 3000 });
  // Not awaited, because the load must still be running when the sheet opens.
  act(() => void timeline.next());
  await waitFor(() => expect(asked()).toHaveLength(2));
  await act(async () => navigationRef.navigate('Sheet' as never));
  expect([timeline.isNextPageError, shown()]).toEqual([false, 20]);

  await act(async () => navigationRef.goBack());
  await isShown(40);
});

test('a conversation that opens with known entries asks again until it has the missed ones', async () => {
  // Both visits share one set of routes, whereas the `open` above would render new ones each time.
  const { open: openAgain } = renderRoutes({ Chat, Sheet });
  await openAgain('Chat', { conversationId: id });
  await isShown(20);
  await act(async () => navigationRef.goBack());
  customerWrites(1);
  forgetAnswers();
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 503 });
  await openAgain('Chat', { conversationId: id });
  // The first request of this visit fails, so the 21st entry can only come from another one, which
  // the hook has to send by itself.
  await isShown(21);
});

test('an error disappears with the next attempt, and one of an older page is shown only there', async () => {
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 500 });
  await open();
  await waitFor(() => expect(timeline.isError).toBe(true));
  await act(() => timeline.retry());
  expect([timeline.isError, shown()]).toEqual([false, 20]);

  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 500 });
  await act(() => timeline.next());
  expect(timeline.isNextPageError).toBe(true);
  await act(() => timeline.next());
  // Calling `next` again repeats the failed page: 20 + 20 = 40, so no page was skipped.
  expect([timeline.isNextPageError, shown()]).toEqual([false, 40]);
});
