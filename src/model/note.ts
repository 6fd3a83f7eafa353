import type { Person } from './people';
import type { ProsemirrorNode } from './richText';
import type { NoteReaction } from './timeline';

/** A note as the endpoints for notes return it. In timelines it is a `TimelineNote`. */
export type Note = {
  id: string;
  content: ProsemirrorNode;
  createdAt: string;
  writtenBy?: Person & { profilePictureUrl?: string | null };
};

export type CreatedNote = Omit<Note, 'createdAt'> & { timestamp: string; reactions: NoteReaction[] };
export type EditedNote = Note & { contactId: string; conversationId: string };
