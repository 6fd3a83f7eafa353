import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { toLightText } from '@/model/richText';
import { isChatMessage } from '../logic/isChatMessage';
import { addReaction, removeReaction } from '../logic/noteReactions';
import { getUpdatedReactions } from '../logic/reactions';
import { deleteMessage, reactToMessage, readMessage, resendMessage, updateNoteReaction } from './actions';
import { deleteNote, editNote } from './noteActions';
import { type ChatState, timelines } from './timelines';

const getTable = (state: ChatState, { conversationId }: { conversationId: string }) => state[conversationId]?.items;
const getIds = ({ id }: { id: string }) => [id];
const getNoteIds = ({ noteId }: { noteId: string }) => [noteId];

/** Shows the user's changes of single entries at once, before the platform has answered. Call it after `addCase`. */
export function addEntryChanges(builder: ActionReducerMapBuilder<ChatState>) {
  timelines.addChange(builder, resendMessage, getTable, {
    getIds,
    apply: () => ({ deliveryStatus: 'LOADING' }),
    confirm: () => ({ deliveryStatus: 'SENT' }),
  });
  timelines.addChange(builder, deleteMessage, getTable, { getIds, apply: () => null });
  timelines.addChange(builder, readMessage, getTable, {
    getIds: ({ messageId }) => [messageId],
    apply: () => ({ readStatus: 'READ' }),
  });
  timelines.addChange(builder, reactToMessage, getTable, {
    getIds,
    apply: (entry, { emoji, operation, sender }) => {
      const reactions = isChatMessage(entry) ? entry.reactions : undefined;
      return {
        reactions: getUpdatedReactions(reactions ?? [], { actor: 'USER', emoji, user: sender }, operation),
      };
    },
  });
  timelines.addChange(builder, updateNoteReaction, getTable, {
    getIds: getNoteIds,
    apply: (entry, { operation, reaction, userId }) => {
      const reactions = entry.timelineType === 'NOTE' ? entry.reactions : undefined;
      return { reactions: (operation === 'add' ? addReaction : removeReaction)(reactions, reaction, userId) };
    },
  });
  timelines.addChange(builder, deleteNote, getTable, { getIds: getNoteIds, apply: () => null });
  timelines.addChange(builder, editNote, (state, { fallback }) => getTable(state, fallback), {
    getIds: ({ fallback }) => getNoteIds(fallback),
    apply: (_, { content }) => ({ content: toLightText(content) }),
    // Only the text: the other fields of the answer are from before the edit, and would undo a reaction since then.
    confirm: (_, { content }) => ({ content }),
  });
}
