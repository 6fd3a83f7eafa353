import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { addTeamchatReaction, type ReactedMessage, toggleTeamchatReaction } from '../actions/react';

/** A second press this soon was meant as one. */
const WAIT = 200;

/** The user's own reactions to a message. */
export function useReactionsUpdaters(message: ReactedMessage) {
  const [addOnce] = useState(() => debounceStart(addTeamchatReaction, WAIT));
  const [toggleOnce] = useState(() => debounceStart(toggleTeamchatReaction, WAIT));
  return {
    add: (emoji: string) => addOnce(message, emoji),
    toggle: (emoji: string) => toggleOnce(message, emoji),
  };
}
