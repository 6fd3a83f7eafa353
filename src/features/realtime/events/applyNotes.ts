import type { AppDispatch, RootState } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { addNotes, removeNotes, timelineNoteToV2Note } from '@/features/timeline/state/notes';
import { whenSent } from '@/features/timeline/state/ownSends';
import type { ConversationLastActivity } from '@/model/conversation';
import { isOutdated } from './changes';
import type { NoteDeletedEvent, NoteEvent } from './types';

/** A new note, or one that has changed. */
export const applyNote =
  ({ timelineObject: note }: NoteEvent) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { conversationId: id, content, timestamp, writtenBy } = note;
    await whenSent(id);
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(addEntityToChat({ id, update: [note] }));
    dispatch(addNotes({ id, notes: [timelineNoteToV2Note(note)] }));
    const lastActivity: ConversationLastActivity = { type: 'NOTE', text: content, createdAt: timestamp, writtenBy };
    // Whoever mends an old note must not push the customer's newest message out of sight.
    if (!isOutdated(getInboxConversationById(getState(), id), lastActivity))
      dispatch(addNewConversation({ id, lastActivity }));
  };

export const applyNoteDeletion =
  ({ conversationId: id, noteId }: NoteDeletedEvent) =>
  async (dispatch: AppDispatch) => {
    ChatListRefs.get(id)?.prepareForLayoutAnimationRender();
    dispatch(removeEntityFromChat({ id, update: [noteId] }));
    dispatch(removeNotes({ id, notes: [noteId] }));
  };
