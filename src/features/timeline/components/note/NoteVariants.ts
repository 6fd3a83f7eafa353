import { NoteBubble } from './NoteBubble';
import { NoteCard } from './NoteCard';

/** A note looks like what stands around it: mails, or the messages of a chat. */
export const NoteVariants = { Mail: NoteCard, Timeline: NoteBubble };
