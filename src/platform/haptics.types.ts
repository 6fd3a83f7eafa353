export type HapticKind = 'impactLight' | 'impactMedium' | 'impactHeavy' | 'notificationError';

export interface HapticOptions {
  /** Vibrate if the device has no haptic engine. */
  enableVibrateFallback?: boolean;
  /** Play the feedback even if touch feedback is switched off in Android's settings. */
  ignoreAndroidSystemSettings?: boolean;
}
