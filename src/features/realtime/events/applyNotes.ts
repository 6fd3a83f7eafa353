import type { RootState } from '@/core/store/store';
import { getEditPlace, getNotePlace } from '@/features/composer/state/composer';
import { composerMoved } from '@/features/composer/state/composers';
import { isOutdated } from '@/features/inbox/logic/toConversationChange';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getToldConversation } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { addNotes, getNoteLists, removeNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import type { ConversationLastActivity } from '@/model/conversation';
import type { TimelineNote } from '@/model/timeline';
import type { LiveChange } from '../liveQueue';
import { endTyping, refreshListOrder } from './applyMessages';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** The conversations whose lists contain the note: those with its contact, since each lists all notes of the contact. */
function getListsWith(state: RootState, { conversationId, ...note }: TimelineNote) {
  const getContactId = (id: string) => getToldConversation(state, id)?.contact?.id;
  const contactId = note.contactId ?? getContactId(conversationId);
  const others = getNoteLists(state).filter((id) => contactId && getContactId(id) === contactId);
  return new Set([conversationId, ...others]);
}

/** Adds a new note or changes an existing one. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent, isNew = false): LiveChange =>
  (dispatch, getState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    if (isNew) endTyping(dispatch, getState, id, writtenBy?.id);
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [note], isNew }));
    for (const list of getListsWith(getState(), note))
      dispatch(addNotes({ id: list, notes: [{ ...timelineNoteToV2Note(note), conversationId: list }], isNew }));
    const lastActivity: ConversationLastActivity = { type: 'NOTE', text: content, createdAt: timestamp, writtenBy };
    // A change of an old note must not replace a newer message as the last activity.
    if (isOutdated(getToldConversation(getState(), id), lastActivity)) return;
    dispatch(addNewConversation({ id, lastActivity }));
    refreshListOrder(dispatch);
  };

export const applyNoteDeletion =
  ({ conversationId: id, noteId }: NoteDeletedEvent): LiveChange =>
  (dispatch, getState) => {
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(removeEntityFromChat({ id, update: [noteId] }));
    for (const list of getNoteLists(getState())) dispatch(removeNotes({ id: list, notes: [noteId] }));
    // If the user is editing the deleted note, keep the typed text as a new one.
    dispatch(composerMoved({ from: getEditPlace(noteId), to: getNotePlace(id) }));
    // The list may show the deleted note as the last activity. Only the platform knows what came before it.
    if (getToldConversation(getState(), id)?.lastActivity?.type === 'NOTE') void dispatch(getConversationDetails(id));
  };
