/*
 * Checks the notes screen where the store and the platform disagree: a note the platform has but
 * the store lacks, and one the store has but the platform lacks. Both tests set up the two sides
 * first and open the screen afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import '@/app/slices';
import { getNotePlace } from '@/features/composer/state/composer';
import { sendingBegun } from '@/features/composer/state/composers';
import { addNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import { renderRoutes } from '../../../../test/renderRoutes';
import Notes from './NotesScreen';

beginAnew();

/**
 * The empty defaults only satisfy the types; the tests rely on a workspace with at least one
 * conversation.
 */
const findConversation = () => {
  const [conversation] = platform.workspace.conversations.values();
  const { id = '', contactId = '' } = conversation ?? {};
  return { conversationId: id, contactId };
};

test('a single live note does not hide that the notes could not be loaded', async () => {
  const { conversationId, contactId } = findConversation();
  platform.control.colleagueNotes({ conversationId, text: 'Older note' });
  const news = { noteId: 'new', conversationId, content: 'Live note', timestamp: new Date().toISOString() };
  // Puts one note in the store as a live event would, before any load of the screen. The older
  // note exists only on the platform.
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(news as never)] }));
  platform.control.fault({ request: 'GET /v2/contacts/*/notes', status: 503 });
  await renderRoutes({ Notes }).open('Notes', { conversationId, contactId });
  // The button must appear although the store already holds a note. After the press the load
  // succeeds and brings the older one.
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Older note');
});

test('a note has no menu until the platform has it', async () => {
  const { conversationId, contactId } = findConversation();
  platform.control.colleagueNotes({ conversationId, text: 'Saved note' });
  // Records a note as being sent without sending it, so it stays unknown to the platform.
  store.dispatch(
    sendingBegun({
      place: getNotePlace(conversationId),
      id: 'local',
      target: { type: 'NOTE', conversationId },
      workspaceId: 'w',
      at: Date.now(),
      after: '',
      text: 'Unsaved note',
      files: [],
      subject: '',
      replyTo: '',
    }),
  );
  // The menu is an empty screen here, because only its place among the routes matters.
  const { open, routes } = renderRoutes({ Notes, MessageQuickActions: () => null });
  await open('Notes', { conversationId, contactId });
  const press = async (text: string) => {
    const note = await screen.findByText(text);
    await act(async () => void fireEvent.click(note));
  };
  await press('Unsaved note');
  expect(routes()).toEqual(['Main', 'Notes']);
  await press('Saved note');
  expect(routes()).toEqual(['Main', 'Notes', 'MessageQuickActions']);
});
