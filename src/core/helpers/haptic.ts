import { playHaptic } from '@/platform/haptics';

/**
 * Use `medium` for presses, `light` for choices and steps between screens, `error` for failures that a screen reports.
 * Alerts of `ErrorMsg` and toasts about failures play `error` by themselves.
 */
export const haptic = {
  light: () => playHaptic('impactLight'),
  medium: () => playHaptic('impactMedium'),
  error: () => playHaptic('notificationError'),
};
