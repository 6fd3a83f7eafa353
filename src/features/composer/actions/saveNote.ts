import { ErrorMsg } from '@/core/api/ErrorMsg';
import { NotFoundError } from '@/core/api/errors';
import type { ApiClient } from '@/core/api/query/ApiClient';
import { RestApi } from '@/core/api/RestApi';
import { Logger } from '@/core/helpers/Logger';
import { getSignedInUser } from '@/core/store/account/selectors';
import { type RootState, store } from '@/core/store/store';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { toTimelineNote } from '@/features/timeline/logic/toTimelineNote';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addNote, editNote } from '@/features/timeline/state/noteActions';
import { getNote } from '@/features/timeline/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { isLastPage } from '@/model/paging';
import { getStringFromDocument } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { deleteDraft } from '../queries/drafts';
import { changeBegun, discarded, getContent, getEditPlace, getNotePlace, moved } from '../state/composers';
import { openTarget } from './openTarget';
import { sendContent } from './outbox';
import { getNewest } from './sendToCustomer';
import { showSendFailure } from './showSendFailure';

/** The list first takes the new entry in. */
const BEFORE_SCROLL = 150;

type NewNote = { conversationId: string; contactId: string };

/** A new note as it is shown until the platform answers. */
export const getAddNotePayload = (note: NewNote & { id: string; content: string }): TimelineNote =>
  toTimelineNote({ ...note, timestamp: new Date().toISOString(), user: getSignedInUser(store.getState()) });

const tellFailure = (conversationId: string, failure: unknown) =>
  showSendFailure(
    failure,
    getChatParams(conversationId) ? undefined : () => openTarget({ type: 'NOTE', conversationId }),
  );

/** Saves what is written as a new note. When it is refused, its text is back there, and the answer is false. */
export async function saveNewNote({ conversationId, contactId }: NewNote): Promise<boolean> {
  ChatListRefs.get(conversationId)?.prepareForLayoutAnimationRender();
  setTimeout(() => ChatListRefs.get(conversationId)?.scrollToOffset({ offset: 0, animated: true }), BEFORE_SCROLL);
  try {
    await sendContent({
      place: getNotePlace(conversationId),
      target: { type: 'NOTE', conversationId },
      newest: getNewest(conversationId),
      prepare: async ({ text }, _, id) => getAddNotePayload({ id, conversationId, contactId, content: text }),
      post: (note, actor) => store.dispatch(addNote({ note, actor })).unwrap(),
      getEntryIds: ({ noteId }) => [noteId],
    });
    return true;
  } catch (failure) {
    tellFailure(conversationId, failure);
    return false;
  }
}

/**
 * For a new note that was sent or thrown away outside of its conversation: nobody else sees to the platform's draft, which
 * could be sent again.
 */
export async function dropNoteDraft(apiClient: ApiClient, conversationId: string) {
  const { stored } = store.getState().chatsDraft.entities[getNotePlace(conversationId)] ?? {};
  if (!stored) return;
  await deleteDraft(apiClient, stored.draftId).catch((failure) =>
    Logger.warn('DRAFTS', 'The draft of a note is still there', failure),
  );
}

/** Where the text of a note is written: a new one, the change of one, or what that becomes when the note is deleted. */
export const getWritingPlace = (state: RootState, conversationId: string, noteId?: string) =>
  noteId && getNote(state, conversationId, noteId) ? getEditPlace(noteId) : getNotePlace(conversationId);

const PAGE = 100;

/**
 * The text of a stored note with its mentions as "@[name](id)". Timelines tell only names, and two colleagues can have the
 * same one.
 */
async function fetchText({ noteId, contactId, content }: TimelineNote, signal: AbortSignal) {
  if (!content.includes('@')) return content;
  for (let number = 0; ; number++) {
    const { data } = await RestApi.notes.getNotes({ contactId, page: number, size: PAGE, signal, cache: false });
    const found = data.items.find(({ id }) => id === noteId);
    if (found) return getStringFromDocument(found.content);
    if (isLastPage(data.page)) return content;
  }
}

export async function beginNoteChange(note: TimelineNote, signal: AbortSignal) {
  try {
    const text = await fetchText(note, signal);
    if (!signal.aborted) store.dispatch(changeBegun({ id: getEditPlace(note.noteId), text }));
  } catch (failure) {
    if (!signal.aborted) ErrorMsg.showWithRetry(getTranslator(), failure, () => void beginNoteChange(note, signal));
  }
}

/** `fallback`: the note as it is before. A refused change can be tried again, or waits until the note is changed again. */
export async function saveEditedNote(content: string, fallback: TimelineNote) {
  const { conversationId, noteId } = fallback;
  const place = getEditPlace(noteId);
  const outcome = await store.dispatch(editNote({ content, fallback }));
  if (editNote.fulfilled.match(outcome)) {
    if (getContent(store.getState(), place).text === content) store.dispatch(discarded(place));
  } else if (outcome.payload instanceof NotFoundError) {
    // Deleted, which nobody has told yet: the text can become a new note.
    store.dispatch(moved({ from: place, to: getNotePlace(conversationId) }));
    tellFailure(conversationId, outcome.payload);
  } else ErrorMsg.showWithRetry(getTranslator(), outcome.payload, () => void saveEditedNote(content, fallback));
}
