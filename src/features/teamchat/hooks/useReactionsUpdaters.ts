import { useReactionToggle } from '@/features/timeline/hooks/useReactionToggle';
import { type ReactedMessage, toggleTeamchatReaction } from '../actions/reactions';

/** Returns `toggle`, which adds or removes the user's reaction to a message. */
export const useReactionsUpdaters = (message: ReactedMessage) => useReactionToggle(toggleTeamchatReaction, message);
