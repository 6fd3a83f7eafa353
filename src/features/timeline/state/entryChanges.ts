import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { getDocumentFromString, getLightStringFromDocument } from '@/model/richText';
import type { MessageReaction, TimelineObject } from '@/model/timeline';
import { getUpdatedReactions } from '../logic/reactions';
import { deleteMessage, reactToMessage, readMessage, resendMessage, updateNoteReaction } from './actions';
import { beginChange, endChange } from './loads';
import { addNote, deleteNote, editNote } from './noteActions';
import { addEntries, type ChatState, provideTimeline, removeEntries, updateEntry } from './timelines';

/** Mentions of a typed text as "@label". */
const toLightText = (text: string) => getLightStringFromDocument(getDocumentFromString(text));

type FailedChange = { meta: { arg: { id: string; conversationId: string; fallback: TimelineObject } } };

const endFailedChange = (state: ChatState, { meta: { arg } }: FailedChange) =>
  endChange(provideTimeline(state, arg.conversationId), arg.id);

function restoreFailed(state: ChatState, action: FailedChange) {
  const { conversationId, fallback } = action.meta.arg;
  endFailedChange(state, action);
  addEntries(provideTimeline(state, conversationId), [fallback]);
}

/** What users do to single entries shows at once and is undone when the platform refuses it. */
export function addEntryChanges(builder: ActionReducerMapBuilder<ChatState>) {
  builder
    .addCase(resendMessage.pending, (state, { meta: { arg } }) => {
      const timeline = provideTimeline(state, arg.conversationId);
      beginChange(timeline, arg.id);
      updateEntry(timeline, arg.id, { deliveryStatus: 'SENT' });
    })
    .addCase(resendMessage.fulfilled, endFailedChange)
    .addCase(resendMessage.rejected, restoreFailed)
    .addCase(deleteMessage.pending, (state, { meta: { arg } }) => {
      const timeline = provideTimeline(state, arg.conversationId);
      beginChange(timeline, arg.id);
      removeEntries(timeline, [arg.id]);
    })
    .addCase(deleteMessage.fulfilled, endFailedChange)
    .addCase(deleteMessage.rejected, restoreFailed)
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
