import { act } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationService';
import { renderRoutes } from '../../../../test/renderRoutes';
import { openTarget } from './openTarget';

const Nothing = () => null;

test('an unsent reply opens in its thread, and closing the thread leads to the chat', async () => {
  const { routes } = renderRoutes({ TeamchatChat: Nothing, Thread: Nothing });
  await act(async () => openTarget({ type: 'THREAD', chatId: 'chat', threadId: 'parent' }));
  expect(routes()).toEqual(['Main', 'TeamchatChat', 'Thread']);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ id: 'chat', threadId: 'parent' });
});
