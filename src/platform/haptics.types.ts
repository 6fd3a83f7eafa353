export type HapticKind = 'impactLight' | 'impactMedium' | 'impactHeavy' | 'notificationError';

export interface HapticOptions {
  /** A device without a haptic engine vibrates instead. */
  enableVibrateFallback?: boolean;
  /** Plays also when touch feedback is switched off in the system. */
  ignoreAndroidSystemSettings?: boolean;
}
