import { type NoteKey, toggleNoteReaction } from '../actions/reactions';
import { useReactionToggle } from './useReactionToggle';

/** Returns `toggle`, which adds or removes the user's reaction to a note. */
export const useNoteReactions = (note: NoteKey) => useReactionToggle(toggleNoteReaction, note);
