/*
 * Checks that the menu of a conversation opens when its code is loaded in advance or late, and
 * that it stays away once the user has moved on. The routes that are open at the end are the
 * evidence.
 */
import { act } from '@testing-library/react';
import { navigate } from '@/core/navigation/navigationService';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { piecesOfScreens } from '@/design/shared/onFirstUse';
import '@/features/contacts/state/contacts';
import { renderRoutes } from '../../../../test/renderRoutes';
import { addNewConversation } from '../state/inbox';
import '../state/filters';
import '../state/inboxes';
import { openConversationMenu } from './openConversationMenu';

let mockIsOnline = true;
// Jest runs this factory when the module is first loaded and keeps the result. While
// `mockIsOnline` is false a first load therefore fails, but one that was loaded before still
// works.
jest.mock('./quickActions', () => {
  if (!mockIsOnline) throw new Error('The code cannot be downloaded');
  return jest.requireActual('./quickActions');
});

const Nothing = () => null;

// The first test, because the others load the menu's code too.
test('the menu of a conversation opens even if the connection was lost before the first menu', async () => {
  store.dispatch(addNewConversation({ id: 'c', status: 'OPEN' }));
  const { routes } = renderRoutes({ QuickActions: Nothing });
  for (const load of piecesOfScreens) await load();
  mockIsOnline = false;
  await act(() => openConversationMenu('c'));
  expect(routes()).toEqual(['Main', 'QuickActions']);
});

test.each([
  ['opens over the screen on which it was pressed', false, ['Main', 'Chat', 'QuickActions']],
  ['does not open over another screen if its code has loaded late', true, ['Main', 'Chat', 'Search']],
])('the menu of a conversation %s', async (_, isLeft, expected) => {
  store.dispatch(addNewConversation({ id: 'c', status: 'OPEN' }));
  const { open, routes } = renderRoutes({ Chat: Nothing, Search: Nothing, QuickActions: Nothing });
  await open('Chat');
  // `openConversationMenu` notes the current screen before its first await, so `navigate` runs
  // after that and before the menu's code has arrived.
  await act(async () => {
    const opening = openConversationMenu('c');
    if (isLeft) navigate('Search');
    await opening;
  });
  expect(routes()).toEqual(expected);
});
