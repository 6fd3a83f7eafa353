/**
 * Names the effects that both versions of `playHaptic` accept.
 */
export type HapticKind = 'impactLight' | 'impactMedium' | 'notificationError';
