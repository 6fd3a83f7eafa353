import { act } from '@testing-library/react';
import { navigate } from '@/core/navigation/navigationService';
import { renderRoutes } from '../../../../test/renderRoutes';
import { openRecentConversation } from './openRecentConversation';

const Nothing = () => null;

test('a profile leads back to its conversation, and opens it if the profile was opened in the inbox', async () => {
  const { routes } = renderRoutes({ Chat: Nothing, ContactProfile: Nothing, RecentConversations: Nothing });
  const pressRow = async () => {
    await act(async () => {
      navigate('ContactProfile', { contactId: 'ada', conversationId: 'c' });
      navigate('RecentConversations', { id: 'ada', fromConversationId: 'c' });
    });
    await act(() => openRecentConversation('c', 'recent-conversations-same'));
  };
  await pressRow();
  expect(routes()).toEqual(['Main', 'Chat']);
  // Now the conversation is open below its profile.
  await pressRow();
  expect(routes()).toEqual(['Main', 'Chat']);
});
