import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { addNoteReaction, toggleNoteReaction } from '../actions/react';

/** A second press this soon was meant as one. */
const WAIT = 200;

/** The user's own reactions to a note. */
export function useNoteReactions(note: { conversationId?: string; noteId?: string }) {
  const [addOnce] = useState(() => debounceStart(addNoteReaction, WAIT));
  const [toggleOnce] = useState(() => debounceStart(toggleNoteReaction, WAIT));
  return {
    add: (emoji: string) => addOnce(note, emoji),
    toggle: (emoji: string) => toggleOnce(note, emoji),
  };
}
