import { NoteBubble } from './NoteBubble';
import { NoteCard } from './NoteCard';

/** The two forms of a note: one for mail conversations, one for chats. */
export const NoteVariants = { Mail: NoteCard, Timeline: NoteBubble };
