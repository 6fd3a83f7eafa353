/*
 * Runs the change of a note against the test platform: `beginNoteChange` puts the text into the
 * composer of that note, `write` stands for typing, and `saveEditedNote` sends the result. The
 * tests then read two places in the store, the field of the edited note and the field for new
 * notes, because a refused or overtaken change has to leave its text in exactly one of them.
 * `findNote` prepares the first five tests and has to finish before anything is typed. The last
 * test covers the platform's draft of a new note instead.
 */
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { applyNoteDeletion } from '@/features/realtime/events/applyNotes';
import { applyLive } from '@/features/realtime/liveQueue';
import { getTimeline } from '@/features/timeline/state/actions';
import '@/features/timeline/state/chat';
import { getNote } from '@/features/timeline/state/selectors';
import { getDocumentFromString } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { answerAlert } from '../../../../test/answerAlert';
import { saveDraft } from '../queries/drafts';
import { getEditPlace, getNotePlace } from '../state/composer';
import { composerClosed, contentDiscarded, draftSaved, write } from '../state/composers';
import { getContent, getOriginal } from '../state/selectors';
import { beginNoteChange, dropNoteDraft, saveEditedNote } from './saveNote';

beginAnew();

/** A note that mentions the second of two colleagues with the same name. */
async function findNote() {
  const { workspace } = platform;
  const [conversationId = ''] = workspace.conversations.keys();
  const { noteId } = platform.control.colleagueNotes({ conversationId, text: 'Ask @Ada Lind' });
  const getDocument = () => workspace.noteDocuments.get(noteId);
  // The timeline gets the plain name, while the platform's document also has the id "second".
  // `fetchText` sees the "@" and loads that document, so the composer starts with "Ask @[Ada
  // Lind](second)".
  workspace.noteDocuments.set(noteId, getDocumentFromString('Ask @[Ada Lind](second)'));
  // Later checks compare the field for new notes exactly, so it has to start empty. The case with
  // 404, for instance, ends with "Changed" in it.
  store.dispatch(contentDiscarded(getNotePlace(conversationId)));
  await store.dispatch(getTimeline({ id: conversationId }));
  const note = getNote(store.getState(), conversationId, noteId) as TimelineNote;
  await beginNoteChange(note, new AbortController().signal);
  return { note, conversationId, place: getEditPlace(noteId), getDocument };
}
const getText = (place: string) => getContent(store.getState(), place).text;

test('an edited note still mentions the same colleague, not another one with the same name', async () => {
  const { note, place, getDocument } = await findNote();
  const text = `${getText(place)} today`;
  store.dispatch(write({ id: place, text }));
  // After the success the field still holds the sent text and its original is known, so
  // `editBegun` makes the new text the original. The field is therefore emptied by closing it
  // below, not by saving.
  await saveEditedNote(text, note);
  expect(getDocument()).toEqual(getDocumentFromString('Ask @[Ada Lind](second) today'));
  store.dispatch(composerClosed(place));
  expect(getText(place)).toBe('');
});

// A 409 takes the last branch of `saveEditedNote`, which leaves the field alone. A 404 arrives as
// a `NotFoundError`, and `composerMoved` carries the text to the field for new notes.
test.each([
  ['in its own field', 409, { edit: 'Changed', newNote: '' }],
  ['in the field for new notes if the note was deleted', 404, { edit: '', newNote: 'Changed' }],
])('the text of a refused change is kept %s', async (_, status, expected) => {
  const { note, conversationId, place } = await findNote();
  // `saveEditedNote` gets the text as an argument too, but what survives a refusal is the content
  // in the store, so it has to be written there first.
  store.dispatch(write({ id: place, text: 'Changed' }));
  platform.control.fault({ request: 'PUT /v2/notes/*', status });
  await saveEditedNote('Changed', note);
  const { buttons } = await answerAlert('first');
  expect(buttons).toHaveLength(2);
  expect({ edit: getText(place), newNote: getText(getNotePlace(conversationId)) }).toEqual(expected);
});

test('a change that fails after the user has left the workspace is kept there, not repeated in the next one', async () => {
  const { note, place } = await findNote();
  const [first, second = ''] = platform.workspaceIds;
  store.dispatch(write({ id: place, text: 'Changed' }));
  platform.control.fault({ request: 'PUT /v2/notes/*', status: 409, delay: 50 });
  // Not awaited: the actor is taken in the first workspace, and the delay of 50 ms lets the
  // refusal arrive in the second one.
  const saving = saveEditedNote('Changed', note);
  platform.enter(second);
  await saving;
  platform.enter(first);
  const { buttons } = await answerAlert('first');
  // One button fewer than for a refusal in the same workspace, where the change can be repeated.
  expect(buttons).toHaveLength(1);
  expect(getText(place)).toBe('Changed');
});

test('the text of an edited note can be sent as a new one if a colleague has deleted the note', async () => {
  const { note, conversationId, place } = await findNote();
  store.dispatch(write({ id: place, text: 'Changed' }));
  // No change has been sent here, so the live event alone has to move the text.
  applyLive(applyNoteDeletion({ conversationId, noteId: note.noteId }));
  expect([getText(place), getText(getNotePlace(conversationId))]).toEqual(['', 'Changed']);
});

test('a note that is opened again before its change has arrived can still be edited', async () => {
  const { note, conversationId, place } = await findNote();
  store.dispatch(write({ id: place, text: 'Changed' }));
  store.dispatch(composerClosed(place));
  // The delay keeps the change under way while the note is opened again. On success `getOriginal`
  // then finds a text, and `editBegun` runs instead of `contentDiscarded`, which the check of the
  // original below would notice.
  platform.control.fault({ request: 'PUT /v2/notes/*', delay: 200 });
  const saving = saveEditedNote('Changed', note);
  const shown = getNote(store.getState(), conversationId, note.noteId) as TimelineNote;
  await beginNoteChange(shown, new AbortController().signal);
  await saving;
  expect([getText(place), getOriginal(store.getState(), place)]).toEqual(['Changed', 'Changed']);
});

test('the draft of the next note is kept when the last one has arrived, and deleted when it is discarded', async () => {
  const [conversationId = ''] = platform.workspace.conversations.keys();
  const client = getWorkspaceScopedApiClient(createApiClient(platform.origin), platform.workspaceIds[0]);
  const place = getNotePlace(conversationId);
  // The test counts all drafts of the workspace, so those that exist already have to go.
  platform.workspace.drafts.clear();
  const draft = await saveDraft(client, { conversationId }, { type: 'NOTE', content: getDocumentFromString('Next') });
  store.dispatch(write({ id: place, text: 'Next' }));
  // `dropNoteDraft` deletes by the draft id that the store remembers. Without this step it would
  // return early in both halves of the test.
  store.dispatch(draftSaved({ id: place, slot: conversationId, draft: { id: draft?.id ?? '', text: 'Next' } }));
  await dropNoteDraft(client, conversationId);
  expect([getText(place), platform.workspace.drafts.size]).toEqual(['Next', 1]);

  // Discarding removes the text but leaves the remembered draft id, the one combination in which
  // `dropNoteDraft` sends a request.
  store.dispatch(contentDiscarded(place));
  await dropNoteDraft(client, conversationId);
  expect(platform.workspace.drafts.size).toBe(0);
});
