import type { ConversationLastActivity } from '@/model/conversation';
import { getDocumentFromString, getLightStringFromDocument, type ProsemirrorNode } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { beginChange, endChange } from '../logic/overlaps';
import { type Builder, patch } from './optimistic';

/** What the action carries that adds a note. Its text names people as "@[name](id)". */
type NoteAction<Phase extends string> = {
  type: `chat/addNote/${Phase}`;
  meta: {
    requestId: string;
    arg: {
      note: Omit<TimelineNote, 'content'> & { content: string | ProsemirrorNode };
      lastActivityFallback?: ConversationLastActivity;
    };
  };
};

/** A new note is the conversation's last activity at once. */
export function addNoteChange(builder: Builder) {
  builder
    .addCase('chat/addNote/pending', (state, { meta }: NoteAction<'pending'>) => {
      const { conversationId, content, writtenBy, timestamp } = meta.arg.note;
      beginChange(state.overlaps, meta.requestId, [conversationId], ['lastActivity']);
      const text = getLightStringFromDocument(typeof content === 'string' ? getDocumentFromString(content) : content);
      patch(state, conversationId, { lastActivity: { type: 'NOTE', text, writtenBy, createdAt: timestamp } });
    })
    .addCase('chat/addNote/fulfilled', (state, { meta }: NoteAction<'fulfilled'>) => {
      endChange(state.overlaps, meta.requestId);
    })
    .addCase('chat/addNote/rejected', (state, { meta }: NoteAction<'rejected'>) => {
      endChange(state.overlaps, meta.requestId);
      patch(state, meta.arg.note.conversationId, { lastActivity: meta.arg.lastActivityFallback });
    });
}
