import { getToldConversation } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { addNotes, removeNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import type { ConversationLastActivity } from '@/model/conversation';
import type { LiveChange } from '../liveQueue';
import { changeTimeline, keep } from './applyMessages';
import { isOutdated } from './changes';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** A new note, or one that has changed. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent): LiveChange =>
  (dispatch, getState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    changeTimeline(id, note, () => {
      ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
      dispatch(addEntityToChat({ id, update: [note] }));
      dispatch(addNotes({ id, notes: [timelineNoteToV2Note(note)] }));
    });
    const lastActivity: ConversationLastActivity = { type: 'NOTE', text: content, createdAt: timestamp, writtenBy };
    // Whoever mends an old note must not push the customer's newest message out of sight.
    if (!isOutdated(getToldConversation(getState(), id), lastActivity)) keep(dispatch, getState, { id, lastActivity });
  };

export const applyNoteDeletion =
  ({ conversationId: id, noteId }: NoteDeletedEvent): LiveChange =>
  (dispatch) => {
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(removeEntityFromChat({ id, update: [noteId] }));
    dispatch(removeNotes({ id, notes: [noteId] }));
  };
