import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import '@/core/store/account/account';
import { renderRoutes } from '../../../../test/renderRoutes';
import { answerMessage } from '../actions/answerMessage';
import { write } from '../state/composers';
import { getMode } from '../state/selectors';
import { useNoteMode } from './useNoteMode';

function Chat() {
  useNoteMode('a');
  return null;
}

test('a reply ends the note, also after the same conversation was open a second time above this one', async () => {
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'a' });
  await act(async () => navigationRef.dispatch(StackActions.push('Chat', { conversationId: 'a' })));
  await act(async () => navigationRef.goBack());
  await act(async () => void store.dispatch(write({ id: 'a', mode: 'NOTE' })));
  await act(async () => answerMessage('a', 'message'));
  expect(getMode(store.getState(), 'a')).toBe('CONTENT');
});
