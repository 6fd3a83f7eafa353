import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { toLightText } from '@/model/richText';
import type { MessageReaction } from '@/model/timeline';
import { getUpdatedReactions } from '../logic/reactions';
import { deleteMessage, reactToMessage, readMessage, resendMessage, updateNoteReaction } from './actions';
import { deleteNote, editNote } from './noteActions';
import { type ChatState, entries, provideTimeline } from './timelines';

const getTable = (state: ChatState, { conversationId }: { conversationId: string }) =>
  provideTimeline(state, conversationId).chat;
const getIds = ({ id }: { id: string }) => [id];

/** What users do to single entries. Call it after the cases of the slice. */
export function addRecordChanges(builder: ActionReducerMapBuilder<ChatState>) {
  entries.addChange(builder, resendMessage, getTable, { getIds, apply: () => ({ deliveryStatus: 'SENT' }) });
  entries.addChange(builder, deleteMessage, getTable, { getIds, apply: () => null });
  entries.addChange(builder, readMessage, getTable, {
    getIds: ({ messageId }) => [messageId],
    apply: () => ({ readStatus: 'READ' }),
  });
  entries.addChange(builder, reactToMessage, getTable, {
    getIds,
    apply: (entry, { emoji, operation, sender }) => {
      const reactions = 'reactions' in entry ? (entry.reactions as MessageReaction[] | undefined) : undefined;
      const reaction = { actor: 'USER', emoji, user: sender } as MessageReaction;
      return { reactions: getUpdatedReactions(reactions ?? [], reaction, operation) };
    },
  });
  entries.addChange(builder, updateNoteReaction, getTable, {
    getIds: ({ note, variant }) => (note && variant !== 'out_of_timeline' ? [note.noteId] : []),
    apply: (_, { reactions = [] }) => ({ reactions }),
  });
  entries.addChange(builder, deleteNote, getTable, { getIds: ({ noteId }) => [noteId], apply: () => null });
  entries.addChange(builder, editNote, (state, { fallback }) => getTable(state, fallback), {
    getIds: ({ fallback }) => [fallback.noteId],
    apply: (_, { content }) => ({ content: toLightText(content) }),
    confirm: (_, note) => note,
  });
}
