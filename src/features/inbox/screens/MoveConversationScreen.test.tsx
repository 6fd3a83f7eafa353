import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import Confirm from '@/design/confirm/Confirm';
import QuickActions from '@/design/quickActions/QuickActions';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useLostConversation } from '@/features/timeline/hooks/useLostConversation';
import { renderRoutes } from '../../../../test/renderRoutes';
import { openConversationMenu } from '../actions/openConversationMenu';
import { fetchInboxes, getConversationDetails } from '../state/actions';
import { removeConversation } from '../state/inbox';
import { getInboxes } from '../state/inboxSelectors';
import MoveConversation from './MoveConversationScreen';

beginAnew();

function Chat() {
  useLostConversation(useChatRoute().params.conversationId ?? '');
  return null;
}
const Modal = () => null;

test('a conversation closes without a notice of its loss when the user moves it to an inbox without access', async () => {
  const [conversationId = ''] = platform.workspace.conversations.keys();
  await store.dispatch(getUserProfile());
  await store.dispatch(fetchInboxes());
  await store.dispatch(getConversationDetails(conversationId));
  const closed = getInboxes(store.getState()).find(({ accessAllowed }) => !accessAllowed);

  const { open, routes } = renderRoutes({ Chat, QuickActions, MoveConversation, Confirm, Modal });
  await open('Chat', { conversationId });
  await act(() => openConversationMenu(conversationId));
  const pressMove = async () => {
    const buttons = await screen.findAllByRole('button', { name: 'Move' });
    fireEvent.click(buttons.at(-1) as HTMLElement);
  };
  await pressMove();
  fireEvent.click(await screen.findByText(closed?.name ?? ''));
  await pressMove();
  await waitFor(() => expect(routes()).toContain('Confirm'));
  await pressMove();
  // The platform's live event.
  act(() => void store.dispatch(removeConversation(conversationId)));
  await waitFor(() => expect(routes()).not.toContain('MoveConversation'));
  expect(routes()).toEqual(['Main']);
});
