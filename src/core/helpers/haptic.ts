import { playHaptic } from '@/platform/haptics';
import type { HapticKind, HapticOptions } from '@/platform/haptics.types';

const HapticFeedbackTypes = {
  light: 'impactLight',
  medium: 'impactMedium',
  heavy: 'impactHeavy',
  error: 'notificationError',
} as const satisfies Record<string, HapticKind>;

const defaultOptions: HapticOptions = { enableVibrateFallback: true, ignoreAndroidSystemSettings: true };

const play =
  (kind: HapticKind) =>
  (options: HapticOptions = defaultOptions) =>
    playHaptic(kind, options);

/** Use `medium` for presses and `error` for failures that a screen reports. */
export const haptic = {
  light: play(HapticFeedbackTypes.light),
  medium: play(HapticFeedbackTypes.medium),
  hard: play(HapticFeedbackTypes.heavy),
  error: play(HapticFeedbackTypes.error),
};
