/*
 * Tests whether the composer is in message or note mode while conversations are opened, left and
 * joined, and that a note gets sent. A small screen runs the hook under real routes, and the tests
 * read the mode from the shared store. Drafts that decide the first mode are written before the
 * route opens, because the hook chooses on mounting.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack, push } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import '@/core/store/account/account';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import type { LocalAttachment } from '@/model/files';
import { renderRoutes } from '../../../../test/renderRoutes';
import { answerMessage } from '../actions/answerMessage';
import { continueConversation } from '../actions/newConversation';
import { getNotePlace } from '../state/composer';
import { write } from '../state/composers';
import { getMode } from '../state/selectors';
import { useNoteMode } from './useNoteMode';

beginAnew();

function Chat() {
  const { conversationId = '' } = useChatRoute().params;
  const { sendNote } = useNoteMode(conversationId);
  return <Text onPress={sendNote}>{`Send in ${conversationId}`}</Text>;
}

test('a reply ends the note, also after a first message has opened the same conversation again above this one', async () => {
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'a' });
  await act(async () => push('Chat', { conversationId: 'new:a' }));
  await act(async () => continueConversation('new:a', 'a'));
  // Each of the two screens has put its own object into `openComposers`. Closing the upper one
  // deletes only its own, so the answer can still reach the lower one.
  await act(async () => goBack());
  await act(async () => void store.dispatch(write({ id: 'a', mode: 'NOTE' })));
  await act(async () => answerMessage('a', 'message'));
  expect(getMode(store.getState(), 'a')).toBe('CONTENT');
});

test('the composer opens with an unfinished note, unless there is also a file for the customer', async () => {
  const { open } = renderRoutes({ Chat });
  store.dispatch(write({ id: getNotePlace('a'), text: 'Call back' }));
  await open('Chat', { conversationId: 'a' });
  expect(getMode(store.getState(), 'a')).toBe('NOTE');
  // Unmounts the hook, so that the next opening chooses the mode again instead of keeping 'NOTE'.
  await act(async () => goBack());
  store.dispatch(write({ id: 'a', files: [{ id: 'photo' } as LocalAttachment] }));
  await open('Chat', { conversationId: 'a' });
  expect(getMode(store.getState(), 'a')).toBe('CONTENT');
});

test('a first message that joins a conversation with an unfinished note does not switch to this note', async () => {
  store.dispatch(write({ id: getNotePlace('joined'), text: 'Call back' }));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'new:joined' });
  // The hook keeps 'new:joined' as the id it was opened with. It differs from 'joined', so the
  // waiting note is not considered and the mode becomes 'CONTENT'.
  await act(async () => continueConversation('new:joined', 'joined'));
  await screen.findByText('Send in joined');
  expect(getMode(store.getState(), 'joined')).toBe('CONTENT');
});

test('a note is also sent in a conversation that has not loaded', async () => {
  const [conversation] = platform.workspace.conversations.values();
  const { id = '', contactId } = conversation ?? {};
  await renderRoutes({ Chat }).open('Chat', { conversationId: id });
  // `sendNote` ignores blank text, so the note must be in the store and rendered before the press.
  await act(async () => void store.dispatch(write({ id: getNotePlace(id), text: 'Call back' })));
  await act(async () => screen.getByText(`Send in ${id}`).click());
  await waitFor(() => expect(platform.control.received('POST /v2/notes')).toMatchObject([{ body: { contactId } }]));
});
