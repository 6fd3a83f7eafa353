import { act, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { forgetAnswers } from '@/core/api/responseCache';
import { startPlatform } from '@/core/api/testing/startPlatform';
import { navigationRef } from '@/core/navigation/navigationService';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../test/renderRoutes';
import '../state/chat';
import { getChatMessages, getChatSize } from '../state/selectors';
import { useChatTimeline } from './useChatTimeline';

let platform: Awaited<ReturnType<typeof startPlatform>>;
let id: string;
let length: number;
let timeline: ReturnType<typeof useChatTimeline>;

function Loader() {
  timeline = useChatTimeline(id);
  return null;
}
const Chat = () => (
  <Provider store={store}>
    <Loader />
  </Provider>
);
const Sheet = () => null;

beforeAll(async () => {
  platform = await startPlatform();
});
afterAll(() => platform.stop());
beforeEach(async () => {
  platform.control.reset();
  forgetAnswers();
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  [id, { length }] = [...(workspace?.timelines ?? [])].find(([, entries]) => entries.length > 130) ?? ['', []];
  await store.dispatch(reset());
});

const shown = () => getChatSize(store.getState(), id);
/** Page and size of what was asked so far. */
const asked = () =>
  platform.control.received({ request: `GET /v9/conversations/${id}/timeline` }).map(({ url }) =>
    url
      .match(/page=(\d+)&size=(\d+)/)
      ?.slice(1)
      .join(' of '),
  );
const open = (params = {}) => renderRoutes({ Chat, Sheet }).open('Chat', { conversationId: id, ...params });
const isShown = (count: number) => waitFor(() => expect(shown()).toBe(count));
const customerWrites = (count: number) => {
  for (let one = 0; one < count; one++) platform.control.customerWrites({ conversationId: id, text: `${one}` });
};

test('a reload asks for what is shown, older pages follow until the last one', async () => {
  await open();
  await isShown(20);
  await act(() => timeline.next());
  await act(() => timeline.next());
  await act(() => timeline.refresh());
  expect(asked()).toEqual(['0 of 20', '1 of 20', '2 of 20', '0 of 60']);

  while (!timeline.isLastPage) await act(() => timeline.next());
  expect(shown()).toBe(length);
  const count = asked().length;
  await act(() => timeline.next());
  expect(asked()).toHaveLength(count);
  await act(() => timeline.refresh());
  expect(asked().at(-1)).toBe('0 of 100');
});

test('messages that arrived meanwhile hold no older page back', async () => {
  await open();
  await isShown(20);
  for (const count of [15, 15]) {
    customerWrites(count);
    await act(() => timeline.refresh());
  }
  expect(shown()).toBe(50);
  await act(() => timeline.next());
  expect(shown()).toBe(60);
});

test('a search hit opens its page and goes on from there; nothing reloads the newest entries over it', async () => {
  await open({ page: 4, isFromSearch: true });
  await isShown(20);
  await act(() => timeline.next());
  await act(() => timeline.refresh());
  expect(asked()).toEqual(['4 of 20', '5 of 20']);
});

test('a first load that a sheet cuts off begins again when the sheet is gone', async () => {
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, delay: 300 });
  await open();
  await waitFor(() => expect(asked()).toHaveLength(1));
  await act(async () => navigationRef.navigate('Sheet' as never));
  await waitFor(() => expect(timeline.isLoading).toBe(false));
  expect([timeline.isError, getChatMessages(store.getState(), id)]).toEqual([false, []]);

  await act(async () => navigationRef.goBack());
  await isShown(20);
});

test('a failure is an error only until the next try, and of older pages only their own', async () => {
  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 500 });
  await open();
  await waitFor(() => expect(timeline.isError).toBe(true));
  await act(() => timeline.retry());
  expect([timeline.isError, shown()]).toEqual([false, 20]);

  platform.control.fault({ request: `GET /v9/conversations/${id}/timeline`, status: 500 });
  await act(() => timeline.next());
  expect([timeline.isNextPageError, timeline.isLoadingNextPage]).toEqual([true, false]);
  await act(() => timeline.next());
  expect([timeline.isNextPageError, shown()]).toEqual([false, 40]);
});
