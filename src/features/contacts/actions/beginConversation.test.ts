/*
 * Begins the same conversation from two screens in turn and checks which routes are left.
 */
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import type { Beginning } from '@/features/composer/state/composer';
import '@/features/inbox/state/inbox';
import { renderScreens } from '../../../../test/renderScreens';
import { beginConversation } from './beginConversation';

test('a new conversation that is already open below other screens is shown again, not opened twice', () => {
  const beginning: Beginning = {
    type: 'MAIL',
    inboxId: 'i',
    contact: { id: 'ada' },
    messageChannelConfiguration: { id: 'c' },
  };
  renderScreens();
  for (const id of ['first', 'second']) {
    navigate('TeamchatChat', { id });
    beginConversation(beginning);
  }
  // The first start replaces the team chat by "Chat". The second finds that screen open and
  // returns to it, which drops the team chat above it.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Main', 'Chat']);
});
