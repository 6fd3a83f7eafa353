import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { addNoteReaction, toggleNoteReaction } from '../actions/reactions';

/** In ms. A second press within this time is ignored as an accidental double press. */
const WAIT = 200;

/** Functions that add and remove the user's reactions to a note. */
export function useNoteReactions(note: { conversationId?: string; noteId?: string }) {
  const [addOnce] = useState(() => debounceStart(addNoteReaction, WAIT));
  const [toggleOnce] = useState(() => debounceStart(toggleNoteReaction, WAIT));
  return {
    add: (emoji: string) => addOnce(note, emoji),
    toggle: (emoji: string) => toggleOnce(note, emoji),
  };
}
