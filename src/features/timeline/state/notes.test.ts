import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getNotePlace, sent, taken } from '@/features/composer/state/composers';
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

test('a new note shows once, on its way and stored, and knows whom it names', () => {
  store.dispatch(getUserProfile.fulfilled({ id: 'me', workspace: {} } as never, '', undefined));
  const content = 'Ask @[Ada](7)';
  const getIds = () => getAll().map(([id]) => id);
  store.dispatch(
    taken({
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

  // Its live event can be faster than the answer.
  const stored = {
    ...toNote('new', 'Ask @Ada'),
    timestamp: '2024-03-01T10:00:00.000Z',
    writtenBy: { id: 'me' } as never,
  };
  store.dispatch(addNotes({ id: conversationId, notes: [timelineNoteToV2Note(stored)] }));
  expect(getIds()).toEqual(['new', 'old']);
  store.dispatch(addNote.fulfilled(stored, '1', { note: toNote('local', content) }));
  store.dispatch(sent({ sendingId: 'local' }));
  expect(getIds()).toEqual(['new', 'old']);
  expect(getAll()[0]?.[1]).toContain('"id":"7"');
});

test('what is refused is undone, and a note goes only when it is deleted', () => {
  const before = getAll();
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

test('a load that was cut off ends no newer one, and what an answer lacks was deleted', () => {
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
