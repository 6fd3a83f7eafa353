import { act } from '@testing-library/react';
import { navigate } from '@/core/navigation/navigationService';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import '@/features/contacts/state/contacts';
import { renderRoutes } from '../../../../test/renderRoutes';
import { addNewConversation } from '../state/inbox';
import '../state/filters';
import '../state/inboxes';
import { openConversationMenu } from './openConversationMenu';

const Nothing = () => null;

test.each([
  ['opens over the screen on which it was pressed', false, ['Main', 'Chat', 'QuickActions']],
  ['does not open over another screen if its code has loaded late', true, ['Main', 'Chat', 'Search']],
])('the menu of a conversation %s', async (_, isLeft, expected) => {
  store.dispatch(addNewConversation({ id: 'c', status: 'OPEN' }));
  const { open, routes } = renderRoutes({ Chat: Nothing, Search: Nothing, QuickActions: Nothing });
  await open('Chat');
  await act(async () => {
    const opening = openConversationMenu('c');
    if (isLeft) navigate('Search');
    await opening;
  });
  expect(routes()).toEqual(expected);
});
