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
import { refreshListOrder } from './applyMessages';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** Adds a note to the lists of all conversations with its contact: each contains the notes of the contact. */
const addToLists =
  (note: TimelineNote, isNew: boolean): LiveChange =>
  (dispatch, getState) => {
    const getContactId = (id: string) => getToldConversation(getState(), id)?.contact?.id;
    const contactId = note.contactId ?? getContactId(note.conversationId);
    const others = getNoteLists(getState()).filter((id) => contactId && getContactId(id) === contactId);
    for (const id of new Set([note.conversationId, ...others]))
      dispatch(addNotes({ id, notes: [{ ...timelineNoteToV2Note(note), conversationId: id }], isNew }));
  };

/** Adds a new note or changes an existing one. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent, isNew = false): LiveChange =>
  (dispatch, getState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [note], isNew }));
    addToLists(note, isNew)(dispatch, getState);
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
