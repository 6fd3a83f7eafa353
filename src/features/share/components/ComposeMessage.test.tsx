import { fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { renderRoutes } from '../../../../test/renderRoutes';
import { ComposeMessage } from './ComposeMessage';

beginAnew();

test('a second press on the button during the sending sends nothing', async () => {
  const { conversations } = platform.control.world.workspaces.get(platform.workspaceIds[0]) ?? {};
  const conversation = [...(conversations?.values() ?? [])].find(({ type }) => type === 'SMS');
  if (!conversation) throw new Error('There is no conversation');
  const { id, type } = conversation;
  store.dispatch(addNewConversation({ id, type }));
  await renderRoutes({ Share: ComposeMessage }).open('Share', { conversationId: id });
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Look' } });

  const button = screen.getByRole('button', { name: 'Teilen' });
  fireEvent.click(button);
  fireEvent.click(button);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(platform.control.received({ request: 'POST /v4/messages' })).toMatchObject([{ status: 200 }]);
});
