/** The reactions offered above the menu of a message. */
export const DEFAULT_V2_QUICK_REACTIONS = ['✅', '👍', '🙏', '😊', '🎉'] as const;
