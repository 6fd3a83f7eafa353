/*
 * Calls navigate on mounted routes with empty screens and compares the names on the stack after
 * each batch.
 */
import { act } from '@testing-library/react';
import { renderRoutes } from '../../../test/renderRoutes';
import { navigate } from './navigationService';

const Nothing = () => null;

test('an open sheet or chat is shown again, but not a sheet below a chat: that would close the chat', async () => {
  const { routes } = renderRoutes({ Chat: Nothing, TeamchatChat: Nothing, ContactProfile: Nothing, Notes: Nothing });
  const profile = { contactId: 'ada', conversationId: 'c' };
  await act(async () => {
    navigate('Chat', { conversationId: 'c' });
    navigate('ContactProfile', profile);
    navigate('Notes', profile);
    // No chat lies above the open profile, so this closes Notes instead of adding a second
    // profile.
    navigate('ContactProfile', profile);
  });
  expect(routes()).toEqual(['Main', 'Chat', 'ContactProfile']);
  await act(async () => {
    navigate('TeamchatChat', { id: 't' });
    // TeamchatChat now covers the first profile, so a second one is opened.
    navigate('ContactProfile', profile);
  });
  expect(routes()).toEqual(['Main', 'Chat', 'ContactProfile', 'TeamchatChat', 'ContactProfile']);
  // Chats are exempt from that rule, so the three screens above Chat close.
  await act(async () => navigate('Chat', { conversationId: 'c' }));
  expect(routes()).toEqual(['Main', 'Chat']);
  await act(async () => navigate('Main'));
  expect(routes()).toEqual(['Main']);
});
