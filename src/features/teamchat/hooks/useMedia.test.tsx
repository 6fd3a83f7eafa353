/*
 * Runs `useMedia` inside rendered routes against the simulated platform, and checks its paging and
 * what happens when the first load fails. The `Media` component draws nothing: it reads the chat
 * from `id` and keeps the hook's latest result in `media`, so a test has to set `id` before it
 * opens the screen. Each test picks a different chat of the workspace.
 */
import { act, waitFor } from '@testing-library/react';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getAttachmentsSize } from '../state/selectAttachments';
import { useMedia } from './useMedia';

beginWithPlatform();

let id = '';
let media: ReturnType<typeof useMedia>;
function Media() {
  media = useMedia(id);
  return null;
}

test('a chat first loads its newest hundred files, also after a failure, and then older ones on demand', async () => {
  const { workspace } = platform;
  id = [...workspace.chats.keys()][0] ?? '';
  platform.control.colleagueWrites({ chatId: id, files: Array.from({ length: 101 }, (_, number) => `${number}.pdf`) });
  // The chat can hold files besides the 101 new ones, so the expected total is counted on the
  // platform.
  const count = workspace.chatItems.get(id)?.flatMap(({ fileIds }) => fileIds).length;
  const asked = () =>
    platform.control
      .received(`GET /teamchat/v1/chats/${id}/attachments`)
      .map(({ url }) => new URL(url, 'http://host').search);
  // The fault hits one request only. The retry gets through, which is why page 0 appears twice in
  // the list below.
  platform.control.fault({ request: `GET /teamchat/v1/chats/${id}/attachments`, status: 500 });

  await renderRoutes({ Media }).open('Media');
  await waitFor(() => expect(media.isError).toBe(true));
  forgetAnswers();
  await answerAlert('last');
  await waitFor(() => expect(media.isLoading).toBe(false));
  expect(getAttachmentsSize(store.getState(), id)).toBe(100);
  expect(media.isError).toBe(false);

  await act(() => media.next());
  expect(getAttachmentsSize(store.getState(), id)).toBe(count);
  // Everything is loaded by now, so this call adds no fourth request.
  await act(() => media.next());
  // The last request asks for the entries from 75 to 149. It overlaps with the first page: older files may have moved up.
  expect(asked()).toEqual(['?page=0&size=100', '?page=0&size=100', '?page=1&size=75']);
}, 15_000);

test('a failure that comes after the user has opened another screen shows no message there', async () => {
  const { workspace } = platform;
  id = [...workspace.chats.keys()][1] ?? '';
  // The delay keeps the request running until `Thread` covers the screen.
  platform.control.fault({ request: `GET /teamchat/v1/chats/${id}/attachments`, status: 500, delay: 100 });
  const { open } = renderRoutes({ Media, Thread: () => null });
  await open('Media');
  await open('Thread');
  // The load goes on without focus, so its error still reaches the state; only the alert is left
  // out.
  await waitFor(() => expect(media.isError).toBe(true));
  expect(alertQueue.getCurrent()).toBeUndefined();
});

test('cancelling the error leads away from the chat', async () => {
  id = [...platform.workspace.chats.keys()][2] ?? '';
  platform.control.fault({ request: `GET /teamchat/v1/chats/${id}/attachments`, status: 500 });
  const { open, routes } = renderRoutes({ Media });
  await open('Media');
  // The first button cancels, while the last one, used above, retries.
  await answerAlert('first');
  expect(routes()).toEqual(['Main']);
});
