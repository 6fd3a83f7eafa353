import type { ReactionTarget } from './types';

type React = (emoji: string, target: ReactionTarget) => void;

/**
 * How a quick reaction is applied, by what it is put on. Filled at start by `app/`: reactions live with the timelines,
 * which the design knows nothing of.
 */
export const reactionHandlers: Partial<Record<NonNullable<ReactionTarget['variant']>, React>> = {};
