import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { getDocumentFromString, getLightStringFromDocument } from '@/model/richText';
import type { MessageReaction } from '@/model/timeline';
import { getUpdatedReactions } from '../logic/reactions';
import { deleteMessage, reactToMessage, readMessage, resendMessage, updateNoteReaction } from './actions';
import { addNote, deleteNote, editNote } from './noteActions';
import { addEntries, type ChatState, provideTimeline, removeEntries, updateEntry } from './timelines';

/** Mentions of a typed text as "@label". */
const toLightText = (text: string) => getLightStringFromDocument(getDocumentFromString(text));

/** What users do to single entries shows at once and is undone when the platform refuses it. */
export function addEntryChanges(builder: ActionReducerMapBuilder<ChatState>) {
  builder
    .addCase(resendMessage.pending, (state, { meta: { arg } }) => {
      updateEntry(provideTimeline(state, arg.conversationId), arg.id, { deliveryStatus: 'SENT' });
    })
    .addCase(resendMessage.rejected, (state, { meta: { arg } }) => {
      addEntries(provideTimeline(state, arg.conversationId), [arg.fallback]);
    })
    .addCase(deleteMessage.pending, (state, { meta: { arg } }) => {
      removeEntries(provideTimeline(state, arg.conversationId), [arg.id]);
    })
    .addCase(deleteMessage.rejected, (state, { meta: { arg } }) => {
      addEntries(provideTimeline(state, arg.conversationId), [arg.fallback]);
    })
    .addCase(readMessage.pending, (state, { meta: { arg } }) => {
      updateEntry(provideTimeline(state, arg.conversationId), arg.messageId, { readStatus: 'READ' });
    })
    .addCase(readMessage.rejected, (state, { meta: { arg } }) => {
      updateEntry(provideTimeline(state, arg.conversationId), arg.messageId, { readStatus: 'UNREAD' });
    });

  builder
    .addCase(reactToMessage.pending, (state, { meta: { arg } }) => {
      const { conversationId, id, emoji, operation, sender, fallback } = arg;
      if (!fallback) return;
      const reaction = { actor: 'USER', emoji, user: sender } as MessageReaction;
      const reactions = getUpdatedReactions(fallback.reactions ?? [], reaction, operation);
      updateEntry(provideTimeline(state, conversationId), id, { reactions });
    })
    .addCase(reactToMessage.rejected, (state, { meta: { arg } }) => {
      if (arg.fallback) updateEntry(provideTimeline(state, arg.conversationId), arg.id, arg.fallback);
    })
    .addCase(updateNoteReaction.pending, (state, { meta: { arg } }) => {
      const { conversationId, note, reactions = [], variant } = arg;
      if (!note || variant === 'out_of_timeline') return;
      updateEntry(provideTimeline(state, conversationId), note.noteId, { ...note, reactions });
    })
    .addCase(updateNoteReaction.rejected, (state, { meta: { arg } }) => {
      const { conversationId, note, variant } = arg;
      if (!note || variant === 'out_of_timeline') return;
      updateEntry(provideTimeline(state, conversationId), note.noteId, { reactions: note.reactions ?? [] });
    });

  builder
    .addCase(addNote.pending, (state, { meta: { arg } }) => {
      const { note } = arg;
      if (!note.conversationId) return;
      addEntries(provideTimeline(state, note.conversationId), [{ ...note, content: toLightText(note.content) }]);
    })
    .addCase(addNote.fulfilled, (state, { payload, meta: { arg } }) => {
      updateEntry(provideTimeline(state, payload.conversationId), arg.note.noteId, payload);
    })
    .addCase(addNote.rejected, (state, { meta: { arg } }) => {
      removeEntries(provideTimeline(state, arg.note.conversationId), [arg.note.noteId]);
    })
    .addCase(deleteNote.pending, (state, { meta: { arg } }) => {
      removeEntries(provideTimeline(state, arg.conversationId), [arg.noteId]);
    })
    .addCase(deleteNote.rejected, (state, { meta: { arg } }) => {
      if (arg.fallback) addEntries(provideTimeline(state, arg.conversationId), [arg.fallback]);
    })
    .addCase(editNote.pending, (state, { meta: { arg } }) => {
      const { content, fallback } = arg;
      const timeline = provideTimeline(state, fallback.conversationId);
      updateEntry(timeline, fallback.noteId, { content: toLightText(content) });
    })
    .addCase(editNote.fulfilled, (state, { payload, meta: { arg } }) => {
      updateEntry(provideTimeline(state, payload.conversationId), arg.fallback.noteId, payload);
    })
    .addCase(editNote.rejected, (state, { meta: { arg } }) => {
      updateEntry(provideTimeline(state, arg.fallback.conversationId), arg.fallback.noteId, arg.fallback);
    });
}
