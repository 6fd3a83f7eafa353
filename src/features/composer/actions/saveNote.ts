import { ErrorMsg } from '@/core/api/ErrorMsg';
import { NotFoundError } from '@/core/api/errors';
import type { ApiClient } from '@/core/api/query/ApiClient';
import { RestApi } from '@/core/api/RestApi';
import { Logger } from '@/core/helpers/Logger';
import { type Actor, getActor } from '@/core/session/Actor';
import { getSignedInUser } from '@/core/store/account/selectors';
import { type RootState, store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { toTimelineNote } from '@/features/timeline/logic/toTimelineNote';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addNote, editNote } from '@/features/timeline/state/noteActions';
import { getNote } from '@/features/timeline/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { isLastPage } from '@/model/paging';
import { getStringFromDocument, toDocument } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { deleteDraft } from '../queries/drafts';
import { getEditPlace, getNotePlace } from '../state/composer';
import { composerMoved, contentDiscarded, editBegun } from '../state/composers';
import { getComposer, getContent, getOriginal } from '../state/selectors';
import { getWayBack } from './openTarget';
import { sendContent } from './outbox';
import { getNewestTime } from './sendToCustomer';
import { showSendFailure } from './showSendFailure';

type NewNote = {
  conversationId: string;
  /** Missing while the conversation has not loaded. */
  contactId?: string;
};

/** The new note as it is sent, with mentions as "@[name](id)". The inbox shows it as the latest activity at once. */
const getAddNotePayload = (note: Required<NewNote> & { id: string; content: string }): TimelineNote =>
  toTimelineNote({ ...note, timestamp: new Date().toISOString(), user: getSignedInUser(store.getState()) });

const tellFailure = (conversationId: string, actor: Actor, failure: unknown) =>
  showSendFailure(failure, getWayBack({ type: 'NOTE', conversationId }, actor));

/**
 * Sends the typed text as a new note. Returns whether it is known to have arrived. If it was not sent, it tells the user
 * and the text is back in the composer.
 */
export async function saveNewNote({ conversationId, contactId }: NewNote): Promise<boolean> {
  const actor = getActor();
  ChatListRefs.get(conversationId)?.showNewEntry();
  try {
    return await sendContent({
      place: getNotePlace(conversationId),
      target: { type: 'NOTE', conversationId },
      newest: getNewestTime(conversationId),
      prepare: async ({ text }, _, id) => {
        const contact = contactId
          ? { id: contactId }
          : (await store.dispatch(getConversationDetails(conversationId)).unwrap()).contact;
        return getAddNotePayload({ id, conversationId, contactId: contact.id, content: text });
      },
      post: (note) => store.dispatch(addNote({ note, actor })).unwrap(),
      getEntryIds: ({ noteId }) => [noteId],
    });
  } catch (failure) {
    tellFailure(conversationId, actor, failure);
    return false;
  }
}

/**
 * Deletes the platform's draft of a new note. Needed where a note is sent or discarded outside its conversation: the
 * screen of the conversation would do it, and an old draft would offer to send the note again. Deletes nothing while the
 * composer has a text: the draft can be that of the next note, which was written before the last one has arrived.
 */
export async function dropNoteDraft(apiClient: ApiClient, conversationId: string) {
  const { stored, value } = getComposer(store.getState(), getNotePlace(conversationId)) ?? {};
  if (!stored || value) return;
  await deleteDraft(apiClient, stored.draftId).catch((failure) =>
    Logger.warn('DRAFTS', 'The draft of a note was not deleted', failure),
  );
}

/**
 * The id of the composer for a new note or for the change of one. When that note is deleted, its text becomes a new
 * note.
 */
export const getWritingPlace = (state: RootState, conversationId: string, noteId?: string) =>
  noteId && getNote(state, conversationId, noteId) ? getEditPlace(noteId) : getNotePlace(conversationId);

const PAGE = 100;

/**
 * Loads the text of a note with its mentions as "@[name](id)". The timeline has only the names, and two colleagues can
 * have the same one.
 */
async function fetchText({ noteId, contactId, content }: TimelineNote, signal: AbortSignal) {
  if (!content.includes('@')) return content;
  for (let number = 0; ; number++) {
    const { data } = await RestApi.getNotes({ contactId, page: number, size: PAGE, signal, cache: false });
    const found = data.items.find(({ id }) => id === noteId);
    if (found) return getStringFromDocument(toDocument(found.content));
    if (isLastPage(data.page)) return content;
  }
}

export async function beginNoteChange(note: TimelineNote, signal: AbortSignal) {
  try {
    const text = await fetchText(note, signal);
    if (!signal.aborted) store.dispatch(editBegun({ id: getEditPlace(note.noteId), text }));
  } catch (failure) {
    if (!signal.aborted) ErrorMsg.showWithRetry(getTranslator(), failure, () => void beginNoteChange(note, signal));
  }
}

/** `fallback` is the note before the change. A refused text is kept, and is there when the note is edited again. */
export async function saveEditedNote(content: string, fallback: TimelineNote) {
  const { conversationId, noteId } = fallback;
  const place = getEditPlace(noteId);
  const actor = getActor();
  const outcome = await store.dispatch(editNote({ content, fallback }));
  if (editNote.fulfilled.match(outcome)) {
    const state = store.getState();
    if (getContent(state, place).text !== content) return;
    // The note can be open again. Its editor needs the original text: without it, it would wait for that forever.
    const isOpen = getOriginal(state, place) !== undefined;
    store.dispatch(isOpen ? editBegun({ id: place, text: content }) : contentDiscarded(place));
  } else if (outcome.payload instanceof NotFoundError) {
    // A colleague has deleted the note: keep the text as a new one.
    store.dispatch(composerMoved({ from: place, to: getNotePlace(conversationId) }));
    tellFailure(conversationId, actor, outcome.payload);
  } else ErrorMsg.showUnsaved(getTranslator(), outcome.payload, () => void saveEditedNote(content, fallback));
}
