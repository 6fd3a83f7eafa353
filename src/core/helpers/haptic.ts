import { playHaptic } from '@/platform/haptics';

/** Use `medium` for presses, `light` for choices and steps between screens, `error` for failures that a screen reports. */
export const haptic = {
  light: () => playHaptic('impactLight'),
  medium: () => playHaptic('impactMedium'),
  error: () => playHaptic('notificationError'),
};
