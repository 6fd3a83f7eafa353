import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import '@/core/store/account/account';
import type { LocalAttachment } from '@/model/files';
import { renderRoutes } from '../../../../test/renderRoutes';
import { answerMessage } from '../actions/answerMessage';
import { getNotePlace } from '../state/composer';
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

test('the composer opens with an unfinished note, unless there is also a file for the customer', async () => {
  store.dispatch(write({ id: getNotePlace('a'), text: 'Call back' }));
  const { open } = renderRoutes({ Chat });
  await open('Chat', { conversationId: 'a' });
  expect(getMode(store.getState(), 'a')).toBe('NOTE');
  store.dispatch(write({ id: 'a', files: [{ id: 'photo' } as LocalAttachment] }));
  await act(async () => navigationRef.dispatch(StackActions.push('Chat', { conversationId: 'a' })));
  expect(getMode(store.getState(), 'a')).toBe('CONTENT');
});
