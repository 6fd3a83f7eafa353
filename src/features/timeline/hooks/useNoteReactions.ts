import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { toggleNoteReaction } from '../actions/reactions';

/** In ms. A second press within this time is ignored as an accidental double press. */
const WAIT = 200;

/** Returns `toggle`, which adds or removes the user's reaction to a note. */
export function useNoteReactions(note: { conversationId?: string; noteId?: string }) {
  const [toggleOnce] = useState(() => debounceStart(toggleNoteReaction, WAIT));
  return { toggle: (emoji: string) => toggleOnce(note, emoji) };
}
