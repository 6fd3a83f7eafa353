import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { addTeamchatReaction, type ReactedMessage, toggleTeamchatReaction } from '../actions/reactions';

/** In ms. A second press within this time is ignored as an accidental double press. */
const WAIT = 200;

/** Functions that add and remove the user's reactions to a message. */
export function useReactionsUpdaters(message: ReactedMessage) {
  const [addOnce] = useState(() => debounceStart(addTeamchatReaction, WAIT));
  const [toggleOnce] = useState(() => debounceStart(toggleTeamchatReaction, WAIT));
  return {
    add: (emoji: string) => addOnce(message, emoji),
    toggle: (emoji: string) => toggleOnce(message, emoji),
  };
}
