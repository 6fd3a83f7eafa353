/*
 * Plays an error as a notification, `impactLight` as a light impact and the remaining kind as a
 * medium one. Callers neither wait nor see a failure.
 */
import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';
import type { HapticKind } from './haptics.types';

function play(kind: HapticKind): Promise<void> {
  if (kind === 'notificationError') return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error);
  const { Light, Medium } = Haptics.ImpactFeedbackStyle;
  return Haptics.impactAsync(kind === 'impactLight' ? Light : Medium);
}

export function playHaptic(kind: HapticKind): void {
  play(kind).catch(() => {
    // The device has no haptic engine.
    Vibration.vibrate(20);
  });
}
