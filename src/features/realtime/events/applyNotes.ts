import { isOutdated } from '@/features/inbox/logic/toConversationChange';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getToldConversation } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { addNotes, removeNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import { whenSent } from '@/features/timeline/state/ownSends';
import type { ConversationLastActivity } from '@/model/conversation';
import type { LiveChange } from '../liveQueue';
import { placeAnew } from './applyMessages';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** A new note, or one that has changed. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent): LiveChange =>
  (dispatch, getState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    const change = () => {
      ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
      dispatch(addEntityToChat({ id, update: [note] }));
      dispatch(addNotes({ id, notes: [timelineNoteToV2Note(note)] }));
    };
    // What the user is noting stands in the timeline already: only there its event waits for the answer.
    const sending = whenSent(id);
    if (sending) void sending.then(change);
    else change();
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
  };
