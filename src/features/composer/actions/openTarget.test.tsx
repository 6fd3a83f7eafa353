/*
 * Checks with empty screens which routes `openTarget` puts on top of each other, and that
 * `getWayBack` returns a function only while the text is out of sight.
 */
import { act } from '@testing-library/react';
import { navigationRef, push } from '@/core/navigation/navigationService';
import { getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { renderRoutes } from '../../../../test/renderRoutes';
import { write } from '../state/composers';
import { getMode } from '../state/selectors';
import { getWayBack, openTarget } from './openTarget';

const Nothing = () => null;

test('an unsent reply opens in its thread, and closing the thread leads to the chat', async () => {
  const { routes } = renderRoutes({ TeamchatChat: Nothing, Thread: Nothing });
  await act(async () => openTarget({ type: 'THREAD', chatId: 'chat', threadId: 'parent' }));
  expect(routes()).toEqual(['Main', 'TeamchatChat', 'Thread']);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ id: 'chat', threadId: 'parent' });
});

test('an unsent message offers the way back if a note or another conversation is in front of it', async () => {
  const { open } = renderRoutes({ Chat: Nothing });
  await open('Chat', { conversationId: 'a' });
  const find = (type: 'MESSAGE' | 'NOTE') => getWayBack({ type, conversationId: 'a' }, getActor());
  expect(find('MESSAGE')).toBeUndefined();

  // The chat stays in front and only its composer changes to the note, so now it is the message
  // that is hidden.
  store.dispatch(write({ id: 'a', mode: 'NOTE' }));
  expect(find('NOTE')).toBeUndefined();
  await act(async () => find('MESSAGE')?.());
  expect(getMode(store.getState(), 'a')).toBe('CONTENT');

  // The composer of `a` is in the mode CONTENT since the last step. Only the other chat in front
  // of it makes the way back necessary here.
  act(() => push('Chat', { conversationId: 'b' }));
  await act(async () => find('MESSAGE')?.());
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ conversationId: 'a' });
});
