/** Offered in the row above a message's quick actions. */
export const DEFAULT_V2_QUICK_REACTIONS = ['✅', '👍', '🙏', '😊', '🎉'] as const;
export const DEFAULT_QUICK_REACTIONS = ['👍', '🚀', '✅', '❌', '😂', '💯'] as const;

/** How far a reaction shrinks while pressed, and in how many milliseconds. */
export const ACTIVE_SCALE = 0.9;
export const TRANSITION_DURATION = 120;
