import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { TimelineNote } from '@/model/timeline';
import { addNote, deleteNote, editNote, getNotes } from './noteActions';
import { addNotes, getChatNotes, getNotesHelpers, removeNotes, timelineNoteToV2Note } from './notes';

const conversationId = 'c';
const toNote = (noteId: string, content: string) =>
  ({ timelineType: 'NOTE', noteId, conversationId, content, timestamp: '2024-03-01T09:00:00.000Z' }) as TimelineNote;
const getAll = () =>
  getChatNotes(store.getState(), conversationId).map(({ id, content }) => [id, JSON.stringify(content)]);
const failure = new Error('refused');

beforeEach(() => {
  store.dispatch(reset.fulfilled(true, ''));
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(toNote('old', 'Old'))] }));
});

test('a new note shows once, under its lasting id, and still knows whom it names', () => {
  const arg = { note: toNote('local', 'Ask @[Ada](7)') };
  store.dispatch(addNote.pending('1', arg));
  expect(
    getAll()
      .map(([id]) => id)
      .sort(),
  ).toEqual(['local', 'old']);
  store.dispatch(addNote.fulfilled(toNote('new', 'Ask @Ada'), '1', arg));
  expect(
    getAll()
      .map(([id]) => id)
      .sort(),
  ).toEqual(['new', 'old']);
  expect(getAll().find(([id]) => id === 'new')?.[1]).toContain('"id":"7"');
});

test('what is refused is undone, and a note goes only when it is deleted', () => {
  const before = getAll();
  const added = { note: toNote('local', 'New') };
  store.dispatch(addNote.pending('1', added));
  store.dispatch(addNote.rejected(failure, '1', added));
  const edited = { content: 'Changed', fallback: toNote('old', 'Old') };
  store.dispatch(editNote.pending('2', edited));
  expect(getAll()[0]?.[1]).toContain('Changed');
  store.dispatch(editNote.rejected(failure, '2', edited));
  const deleted = { noteId: 'old', conversationId };
  store.dispatch(deleteNote.pending('3', deleted));
  expect(getAll()).toEqual(before);
  store.dispatch(deleteNote.fulfilled(undefined, '3', deleted));
  store.dispatch(removeNotes({ id: '', notes: ['old'] }));
  expect(getAll()).toEqual([]);
});

test('a load that was cut off ends no newer one', () => {
  const arg = { id: conversationId, contactId: 'k' };
  const getIsLoading = () => getNotesHelpers(store.getState(), conversationId).isLoading;
  store.dispatch(getNotes.pending('1', arg));
  store.dispatch(getNotes.pending('2', arg));
  store.dispatch(getNotes.rejected(failure, '1', arg));
  expect(getIsLoading()).toBe(true);
  store.dispatch(getNotes.fulfilled({ notes: [], page: { current: 0, next: 0, previous: 0 } }, '2', arg));
  expect(getIsLoading()).toBe(false);
  expect(getAll()).toHaveLength(1);
});
