import type { AsyncThunk } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getNotePlace } from '@/features/composer/state/composer';
import { sendingBegun, sendingSucceeded } from '@/features/composer/state/composers';
import { getLightStringFromDocument } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { addNote, deleteNote, editNote, getNotes } from './noteActions';
import { addNotes, getChatNotes, getNotesHelpers, removeNotes, timelineNoteToV2Note } from './notes';

const conversationId = 'c';
const toNote = (noteId: string, content: string) =>
  ({ timelineType: 'NOTE', noteId, conversationId, content, timestamp: '2024-03-01T09:00:00.000Z' }) as TimelineNote;
const getAll = () =>
  getChatNotes(store.getState(), conversationId).map(({ id, content }) => [id, JSON.stringify(content)]);
const failure = new Error('refused');
// biome-ignore lint/suspicious/noExplicitAny: the table has thunks with different arguments
type AnyThunk = AsyncThunk<any, any, any>;

beforeEach(() => {
  store.dispatch(reset.fulfilled(true, ''));
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(toNote('old', 'Old'))] }));
});

test('a new note shows once, while it is sent and after that, and keeps the ids of its mentions', () => {
  store.dispatch(getUserProfile.fulfilled({ id: 'me', workspace: {} } as never, '', undefined));
  const content = 'Ask @[Ada](7)';
  const getIds = () => getAll().map(([id]) => id);
  store.dispatch(
    sendingBegun({
      place: getNotePlace(conversationId),
      id: 'local',
      target: { type: 'NOTE', conversationId },
      workspaceId: 'w',
      at: Date.now(),
      after: '2024-03-01T09:00:00.000Z',
      text: content,
      files: [],
      subject: '',
      replyTo: '',
    }),
  );
  expect(getIds()).toEqual(['local', 'old']);
  expect(getAll()[0]?.[1]).toContain('"id":"7"');
  store.dispatch(addNote.pending('1', { note: toNote('local', content) }));

  // The live event of the note can arrive before the answer.
  const stored = {
    ...toNote('new', 'Ask @Ada'),
    timestamp: '2024-03-01T10:00:00.000Z',
    writtenBy: { id: 'me' } as never,
  };
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(stored)], isNew: true }));
  expect(getIds()).toEqual(['new', 'old']);
  store.dispatch(addNote.fulfilled(stored, '1', { note: toNote('local', content) }));
  store.dispatch(sendingSucceeded({ sendingId: 'local' }));
  expect(getIds()).toEqual(['new', 'old']);
  expect(getAll()[0]?.[1]).toContain('"id":"7"');
});

test.each([
  ['new', addNote, { note: toNote('local', 'New') }],
  ['edited', editNote, { content: 'New', fallback: toNote('new', 'Old') }],
])('the late answer to a %s note does not bring it back after it was deleted', (_, thunk: AnyThunk, argument) => {
  const note = toNote('new', 'New');
  store.dispatch(thunk.pending('1', argument));
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(note)] }));
  store.dispatch(removeNotes({ id: conversationId, notes: ['new'] }));
  store.dispatch(thunk.fulfilled(note, '1', argument));
  expect(getAll().map(([id]) => id)).toEqual(['old']);
});

test('a refused change is undone, and only deleting a note removes it', () => {
  const before = getAll();
  const edited = { content: 'Changed', fallback: toNote('old', 'Old') };
  store.dispatch(editNote.pending('2', edited));
  expect(getAll()[0]?.[1]).toContain('Changed');
  store.dispatch(editNote.rejected(failure, '2', edited));
  const deleted = { noteId: 'old', conversationId };
  store.dispatch(deleteNote.pending('3', deleted));
  expect(getAll()).toEqual(before);
  store.dispatch(deleteNote.fulfilled(undefined, '3', deleted));
  expect(getAll()).toEqual([]);
});

test('a failed load does not end a newer one, and a note missing in an answer was deleted', () => {
  const arg = { id: conversationId, contactId: 'k' };
  const getIsLoading = () => getNotesHelpers(store.getState(), conversationId).isLoading;
  store.dispatch(getNotes.pending('1', arg));
  store.dispatch(getNotes.pending('2', arg));
  store.dispatch(getNotes.rejected(failure, '1', arg));
  expect(getIsLoading()).toBe(true);
  store.dispatch(getNotes.fulfilled({ notes: [], page: { current: 0, next: 0, previous: 0 } }, '2', arg));
  expect(getIsLoading()).toBe(false);
  expect(getAll()).toEqual([]);
});

describe('with a platform', () => {
  beginWithPlatform();

  function findConversation() {
    const { workspace } = platform;
    const { id = '', contactId = '' } =
      [...workspace.conversations.values()].find((one) =>
        workspace.timelines.get(one.id)?.some(({ timelineType }) => timelineType === 'NOTE'),
      ) ?? {};
    return { workspace, id, contactId };
  }

  test('a note that the platform sends as plain text shows its text', async () => {
    const { workspace, id, contactId } = findConversation();
    const { noteId } = platform.control.colleagueNotes({ conversationId: id, text: '' });
    workspace.noteDocuments.set(noteId, 'Call back on Monday' as never);
    await store.dispatch(getNotes({ id, contactId }));
    const note = getChatNotes(store.getState(), id).find((one) => one.id === noteId);
    expect(getLightStringFromDocument(note?.content)).toBe('Call back on Monday');
  });

  test('after an edit without an answer the list shows what the platform has', async () => {
    const { id, contactId } = findConversation();
    const getContents = () => getChatNotes(store.getState(), id).map(({ content }) => JSON.stringify(content));
    const { notes } = await store.dispatch(getNotes({ id, contactId })).unwrap();
    const [note] = notes;
    const before = getContents();
    platform.control.fault({ request: 'PUT /v2/notes/*', status: 503 });
    const fallback = { ...toNote(note?.id ?? '', ''), conversationId: id, contactId };
    await store.dispatch(editNote({ content: 'Changed', fallback }));
    expect(getContents()).not.toEqual(before);
    await waitFor(() => expect(getContents()).toEqual(before));
  });
});
