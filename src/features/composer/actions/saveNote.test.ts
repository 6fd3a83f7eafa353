import { startPlatform } from '@/core/api/testing/startPlatform';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { applyNoteDeletion } from '@/features/realtime/events/applyNotes';
import { applyLive } from '@/features/realtime/liveQueue';
import { getTimeline } from '@/features/timeline/state/actions';
import '@/features/timeline/state/chat';
import { getNote } from '@/features/timeline/state/selectors';
import { getDocumentFromString } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { alertQueue } from '@/platform/alert';
import { getEditPlace, getNotePlace } from '../state/composer';
import { contentDiscarded, write } from '../state/composers';
import { getContent } from '../state/selectors';
import { beginNoteChange, saveEditedNote } from './saveNote';

let platform: Awaited<ReturnType<typeof startPlatform>>;
beforeAll(async () => {
  platform = await startPlatform();
});
afterAll(() => platform.stop());

/** A note that mentions the second of two colleagues with the same name. */
async function findNote() {
  platform.control.reset();
  await store.dispatch(reset());
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const [conversationId = ''] = workspace?.conversations.keys() ?? [];
  const { noteId } = platform.control.colleagueNotes({ conversationId, text: 'Ask @Ada Lind' });
  const getDocument = () => workspace?.noteDocuments.get(noteId);
  workspace?.noteDocuments.set(noteId, getDocumentFromString('Ask @[Ada Lind](second)'));
  store.dispatch(contentDiscarded(getNotePlace(conversationId)));
  await store.dispatch(getTimeline({ id: conversationId }));
  const note = getNote(store.getState(), conversationId, noteId) as TimelineNote;
  await beginNoteChange(note, new AbortController().signal);
  return { note, conversationId, place: getEditPlace(noteId), getDocument };
}
const getText = (place: string) => getContent(store.getState(), place).text;

test('a changed note still mentions the same colleague, not another one of the same name', async () => {
  const { note, place, getDocument } = await findNote();
  const text = `${getText(place)} today`;
  store.dispatch(write({ id: place, text }));
  await saveEditedNote(text, note);
  expect(getDocument()).toEqual(getDocumentFromString('Ask @[Ada Lind](second) today'));
  expect(getText(place)).toBe('');
});

test.each([
  ['refused', 409, 'its own'],
  ['lost: the note is deleted', 404, 'that of new notes'],
])('the text of a change that is %s is kept: %s', async (_, status, where) => {
  const { note, conversationId, place } = await findNote();
  store.dispatch(write({ id: place, text: 'Changed' }));
  platform.control.fault({ request: 'PUT /v2/notes/*', status });
  await saveEditedNote('Changed', note);
  const alert = alertQueue.getCurrent();
  if (alert) alertQueue.answer(alert.id, alert.buttons[0]);
  expect([getText(place), getText(getNotePlace(conversationId))]).toEqual(
    where === 'its own' ? ['Changed', ''] : ['', 'Changed'],
  );
});

test('a changed text can still be sent as a new note when a colleague has deleted the old one', async () => {
  const { note, conversationId, place } = await findNote();
  store.dispatch(write({ id: place, text: 'Changed' }));
  applyLive(applyNoteDeletion({ conversationId, noteId: note.noteId }));
  expect([getText(place), getText(getNotePlace(conversationId))]).toEqual(['', 'Changed']);
});
