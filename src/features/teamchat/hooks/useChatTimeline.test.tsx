/*
 * Tests how the messages of a chat are loaded, continued page by page and completed after a
 * return. The component only calls the hook and keeps its result in a module variable. The id of
 * the chat is such a variable too: it is set before the route opens, and the helper that lists the
 * held messages uses the same one.
 */
import { act, waitFor } from '@testing-library/react';
import '@/core/store/account/account';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { RestApi } from '@/core/api/RestApi';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { announceReturn } from '@/core/helpers/useReturn';
import { store } from '@/core/store/store';
import { applyItemDeletion } from '@/features/realtime/events/teamchat/applyTimeline';
import { applyLive } from '@/features/realtime/liveQueue';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getChatMessages } from '../state/selectChats';
import { getChat } from '../state/selectDirects';
import { useChatTimeline } from './useChatTimeline';

beginAnew();
// The spies replace methods of shared objects, so without this they would still be in place in the
// next test.
afterEach(() => jest.restoreAllMocks());

let id = '';
let timeline: ReturnType<typeof useChatTimeline>;
function Chat() {
  timeline = useChatTimeline(id);
  return null;
}

const getHeld = () => getChatMessages(store.getState(), id).map((item) => item.id);

test('if only the messages of a chat have loaded, a retry loads the chat itself too, and cancelling leaves it', async () => {
  const { chats } = platform.workspace;
  id = [...chats.keys()].at(-1) ?? '';
  platform.control.fault({ request: `GET /teamchat/v1/chats/${id}`, status: 409 });
  const showWithRetry = jest.spyOn(ErrorMsg, 'showWithRetry').mockImplementation();
  const { open, routes } = renderRoutes({ Chat });
  await open('Chat');
  await waitFor(() => expect(showWithRetry).toHaveBeenCalledTimes(1));
  // The third and fourth arguments are what the retry and the cancel button run.
  const [, , retry, cancel] = showWithRetry.mock.calls[0] ?? [];
  expect(getHeld().length).toBeGreaterThan(0);
  act(() => cancel?.());
  expect(routes()).toEqual(['Main']);
  expect(getChat(store.getState(), id, null)).toBeNull();
  await act(async () => retry?.());
  await waitFor(() => expect(getChat(store.getState(), id, null)).toMatchObject({ id }));
});

test('a chat that could not be loaded shows no message on the screen that was opened meanwhile', async () => {
  const { chats } = platform.workspace;
  id = [...chats.keys()].at(-2) ?? '';
  const loadChat = jest.spyOn(RestApi.teamchat, 'getChat').mockRejectedValue(new Error('Refused'));
  const showWithRetry = jest.spyOn(ErrorMsg, 'showWithRetry');
  // The load of the chat fails at once while the messages take a second, so its failure is already
  // known when the other screen opens. The abort has to count for more than that failure.
  platform.control.fault({ request: `GET /teamchat/v2/chats/${id}/timeline`, delay: 1000 });
  const { open } = renderRoutes({ Chat, Thread: () => null });
  await open('Chat');
  expect(timeline.isLoading).toBe(true);
  await open('Thread');
  expect(timeline.isLoading).toBe(false);
  expect(loadChat).toHaveBeenCalledTimes(1);
  expect(showWithRetry).not.toHaveBeenCalled();
});

test('no message is skipped between pages after others were deleted', async () => {
  const { chatItems } = platform.workspace;
  const [longest] = [...chatItems].sort(([, a], [, b]) => b.length - a.length);
  id = longest?.[0] ?? '';
  // The platform keeps the oldest message first and replies among the rest. Without the replies
  // and reversed, the list has the order of the store.
  const getStored = () =>
    chatItems
      .get(id)
      ?.flatMap((item) => (item.parentId ? [] : item.id))
      .reverse() ?? [];
  await renderRoutes({ Chat }).open('Chat');
  await waitFor(() => expect(getHeld()).toHaveLength(15));

  for (const pages of [1, 2]) {
    const messageId = getHeld()[3] ?? '';
    platform.control.colleagueDeletes({ chatId: id, messageId });
    act(() => applyLive(applyItemDeletion({ chatId: id, itemId: messageId })));
    // One of the 15 messages was deleted on both sides, which leaves places 0 to 13 in the store.
    // The platform's second page starts at place 15, so loading that page alone would miss place
    // 14.
    await act(() => timeline.next());
    const held = getHeld();
    expect(held.length).toBeGreaterThanOrEqual(15 * pages);
    expect(held).toEqual(getStored().slice(0, held.length));
  }
});

test('after a return all missed messages load at once, so that the unread ones can begin at the first of them', async () => {
  const [chatId = ''] = platform.workspace.chats.keys();
  id = chatId;
  await renderRoutes({ Chat }).open('Chat');
  await waitFor(() => expect(timeline.isLoaded).toBe(true));
  // With pages of 15, loading just the newest page would leave out 25 of these 40 messages.
  const missed = Array.from({ length: 40 }, () => platform.control.colleagueWrites({ chatId: id, text: 'Hi' }).id);
  act(announceReturn);
  await waitFor(() => expect(getHeld()).toEqual(expect.arrayContaining(missed)));
});
