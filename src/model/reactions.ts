/** The reactions offered above the menu of a message. */
export const DEFAULT_V2_QUICK_REACTIONS = ['✅', '👍', '🙏', '😊', '🎉'] as const;
export const DEFAULT_QUICK_REACTIONS = ['👍', '🚀', '✅', '❌', '😂', '💯'] as const;

/** The size and the duration in milliseconds of the animation of a pressed reaction. */
export const ACTIVE_SCALE = 0.9;
export const TRANSITION_DURATION = 120;
