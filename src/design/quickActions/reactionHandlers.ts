import type { ReactionTarget } from './types';

type ApplyReaction = (emoji: string, target: ReactionTarget) => void;

/**
 * The functions that apply a quick reaction, by what it belongs to. `app/` sets them at the start, because `design/` may
 * not import the features.
 */
export const reactionHandlers: Partial<Record<NonNullable<ReactionTarget['variant']>, ApplyReaction>> = {};
