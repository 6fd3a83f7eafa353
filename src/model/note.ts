import type { Person } from './people';
import type { ProsemirrorNode } from './richText';
import type { NoteReaction } from './timeline';

/** A note as the endpoints for notes return it. In timelines it is a `TimelineNote`. */
export type Note = {
  id: string;
  /** The platform may also send plain text. */
  content: string | ProsemirrorNode;
  createdAt: string;
  writtenBy?: Person & { profilePictureUrl?: string | null };
};

/** The answer to a change. It can lack the time. */
type NoteAnswer = Omit<Note, 'createdAt'>;
export type CreatedNote = NoteAnswer & { timestamp?: string; reactions?: NoteReaction[] };
export type EditedNote = NoteAnswer & { createdAt?: string; contactId: string; conversationId: string };
