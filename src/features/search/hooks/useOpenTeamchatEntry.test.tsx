/*
 * Opens team chat entries against the platform's demo data and checks where the user ends up, or
 * what the alert says. Each test sets `entry` before the `Search` screen is opened, because the
 * hook reads it while rendering; `open` is then called directly.
 */
import { act, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import '@/features/teamchat/state/v2teamchat';
import { alertQueue } from '@/platform/alert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useOpenTeamchatEntry } from './useOpenTeamchatEntry';

beginAnew();

let entry: Parameters<typeof useOpenTeamchatEntry>[0];
let open: () => Promise<void>;
function Search() {
  open = useOpenTeamchatEntry(entry).open;
  return null;
}

const getItems = () => [...platform.workspace.chatItems.values()].flat();

test('a found reply opens its thread, and closing that leads to the chat', async () => {
  // Replies are recognised by their `parentId`, which is also the id of the thread that the hook
  // expects.
  const reply = getItems().find(({ parentId }) => parentId);
  if (!reply?.parentId) throw new Error('The demo data has no reply');
  const { id: messageId, chatId, parentId: threadId } = reply;
  entry = { chatId, threadId, messageId };
  const screens = renderRoutes({ Search, TeamchatChat: () => null, Thread: () => null });
  await screens.open('Search');
  await act(() => open());
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Thread', params: { threadId } }));
  // The chat was opened beneath the thread, so one step back must reveal the chat and not the
  // search.
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'TeamchatChat', params: { id: chatId } });
});

test('if the platform refuses to find a message, the alert shows its reason', async () => {
  const [item] = getItems();
  // Without a `threadId` the hook has to ask for the message's page, and that is the request which
  // the fault below refuses.
  entry = { chatId: item?.chatId ?? '', messageId: item?.id ?? '' };
  await renderRoutes({ Search }).open('Search');
  const body = { userErrorMessage: 'Not today' };
  platform.control.fault({ request: 'GET /teamchat/v1/chats/*/timeline/find-page', status: 409, body });
  await act(() => open());
  expect(alertQueue.getCurrent()?.message).toBe('Not today');
});
