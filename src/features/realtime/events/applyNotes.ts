import { getEditPlace, getNotePlace, moved } from '@/features/composer/state/composers';
import { isOutdated } from '@/features/inbox/logic/toConversationChange';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getToldConversation } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { addNotes, removeNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import type { ConversationLastActivity } from '@/model/conversation';
import type { LiveChange } from '../liveQueue';
import { placeAnew } from './applyMessages';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** A new note, or one that has changed. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent, isNew = false): LiveChange =>
  (dispatch, getState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [note], isNew }));
    dispatch(addNotes({ id, notes: [timelineNoteToV2Note(note)], isNew }));
    const lastActivity: ConversationLastActivity = { type: 'NOTE', text: content, createdAt: timestamp, writtenBy };
    // Whoever mends an old note must not push the customer's newest message out of sight.
    if (isOutdated(getToldConversation(getState(), id), lastActivity)) return;
    dispatch(addNewConversation({ id, lastActivity }));
    placeAnew(dispatch);
  };

export const applyNoteDeletion =
  ({ conversationId: id, noteId }: NoteDeletedEvent): LiveChange =>
  (dispatch) => {
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(removeEntityFromChat({ id, update: [noteId] }));
    dispatch(removeNotes({ id, notes: [noteId] }));
    // Somebody may be changing it.
    dispatch(moved({ from: getEditPlace(noteId), to: getNotePlace(id) }));
  };
