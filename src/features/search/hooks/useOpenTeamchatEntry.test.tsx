import { act, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import '@/features/teamchat/state/v2teamchat';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useOpenTeamchatEntry } from './useOpenTeamchatEntry';

beginAnew();

let open: ReturnType<typeof useOpenTeamchatEntry>['open'];
function Search() {
  open = useOpenTeamchatEntry().open;
  return null;
}

test('a found reply opens its thread, and closing that leads to the chat', async () => {
  const items = [...(platform.control.world.workspaces.get(platform.workspaceIds[0])?.chatItems.values() ?? [])].flat();
  const reply = items.find(({ parentId }) => parentId);
  if (!reply?.parentId) throw new Error('The demo data has no reply');
  const { id: messageId, chatId, parentId: threadId } = reply;
  const screens = renderRoutes({ Search, TeamchatChat: () => null, Thread: () => null });
  await screens.open('Search');
  await act(() => open({ chatId, threadId, messageId }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Thread', params: { threadId } }));
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'TeamchatChat', params: { id: chatId } });
});
