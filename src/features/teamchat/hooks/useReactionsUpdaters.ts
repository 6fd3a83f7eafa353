import { useState } from 'react';
import { debounceStart } from '@/core/helpers/debounceStart';
import { type ReactedMessage, toggleTeamchatReaction } from '../actions/reactions';

/** In ms. A second press within this time is ignored as an accidental double press. */
const WAIT = 200;

/** Returns `toggle`, which adds or removes the user's reaction to a message. */
export function useReactionsUpdaters(message: ReactedMessage) {
  const [toggleOnce] = useState(() => debounceStart(toggleTeamchatReaction, WAIT));
  return { toggle: (emoji: string) => toggleOnce(message, emoji) };
}
