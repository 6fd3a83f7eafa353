/*
 * Plays through handing over a conversation as a user who may see only their own. The real menu
 * and assignment screen run on a simulated platform, and the final routes show what was closed or
 * opened on the way.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import QuickActions from '@/design/quickActions/QuickActions';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useLostConversation } from '@/features/timeline/hooks/useLostConversation';
import { renderRoutes } from '../../../../test/renderRoutes';
import { openConversationMenu } from '../actions/openConversationMenu';
import { getConversationDetails } from '../state/actions';
import { removeConversation } from '../state/inbox';
import AssignMembers from './AssignMembersScreen';

beginAnew();

/**
 * Shows nothing and only runs the hook that watches for the loss of the conversation.
 */
function Chat() {
  useLostConversation(useChatRoute().params.conversationId ?? '');
  return null;
}
/**
 * Gives the route a screen; if anything opened it, its name would remain in the routes and fail
 * the last check.
 */
const Modal = () => null;

test('a conversation closes without a notice of its loss when a limited user hands it over', async () => {
  await store.dispatch(getUserProfile());
  const { user } = store.getState().account;
  const [conversation] = platform.workspace.conversations.values();
  if (!user || !conversation) throw new Error('There is nobody to assign');
  // Puts the limited role into the store without another request. The profile has to be loaded
  // first, as the rest of the user is copied from it.
  store.dispatch(getUserProfile.fulfilled({ ...user, role: 'USER' }, '', undefined));
  // Must come before the details are loaded, so that the store knows the conversation as the
  // user's own.
  conversation.assignedUserIds = [user.id];
  await store.dispatch(getConversationDetails(conversation.id));

  const { open, routes } = renderRoutes({ Chat, QuickActions, AssignMembers, Modal });
  await open('Chat', { conversationId: conversation.id });
  await act(() => openConversationMenu(conversation.id));
  fireEvent.click(await screen.findByRole('button', { name: 'Assign' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
  // Several buttons can have this name, so the last one is pressed.
  fireEvent.click((await screen.findAllByRole('button', { name: 'Assign' })).at(-1) as HTMLElement);
  // The platform's answer to the question whether the user still has it.
  act(() => void store.dispatch(removeConversation(conversation.id)));
  // Closing takes a moment, so the exact routes are compared only once this screen is gone.
  await waitFor(() => expect(routes()).not.toContain('AssignMembers'));
  expect(routes()).toEqual(['Main']);
});
