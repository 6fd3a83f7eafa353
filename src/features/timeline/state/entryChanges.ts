import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { getDocumentFromString, getLightStringFromDocument } from '@/model/richText';
import type { MessageReaction } from '@/model/timeline';
import { getUpdatedReactions } from '../logic/reactions';
import { deleteMessage, reactToMessage, readMessage, resendMessage, updateNoteReaction } from './actions';
import { addNote, deleteNote, editNote } from './noteActions';
import { addEntries, type ChatState, entries, provideTimeline, removeEntries, replaceEntry } from './timelines';

/** Mentions of a typed text as "@label". */
const toLightText = (text: string) => getLightStringFromDocument(getDocumentFromString(text));

const getTable = (state: ChatState, { conversationId }: { conversationId: string }) =>
  provideTimeline(state, conversationId).chat;
const getIds = ({ id }: { id: string }) => [id];

/** What users do to single entries. */
export function addEntryChanges(builder: ActionReducerMapBuilder<ChatState>) {
  // A new note is an entry of this phone until the platform has given it an id.
  builder
    .addCase(addNote.pending, (state, { meta: { arg } }) => {
      const { note } = arg;
      if (!note.conversationId) return;
      addEntries(provideTimeline(state, note.conversationId), [{ ...note, content: toLightText(note.content) }]);
    })
    .addCase(addNote.fulfilled, (state, { payload, meta: { arg } }) => {
      replaceEntry(provideTimeline(state, payload.conversationId), arg.note.noteId, payload);
    })
    .addCase(addNote.rejected, (state, { meta: { arg } }) => {
      removeEntries(provideTimeline(state, arg.note.conversationId), [arg.note.noteId]);
    });
}

/** Call it after the cases of the slice. */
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
