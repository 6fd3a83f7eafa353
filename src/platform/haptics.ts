import * as Haptics from 'expo-haptics';
import { Platform, Vibration } from 'react-native';
import type { HapticKind, HapticOptions } from './haptics.types';

const { Light, Medium, Heavy } = Haptics.ImpactFeedbackStyle;
const impacts = { impactLight: Light, impactMedium: Medium, impactHeavy: Heavy };

const androidEffects = {
  impactLight: Haptics.AndroidHaptics.Virtual_Key,
  impactMedium: Haptics.AndroidHaptics.Context_Click,
  impactHeavy: Haptics.AndroidHaptics.Long_Press,
  notificationError: Haptics.AndroidHaptics.Reject,
};

function play(kind: HapticKind, options: HapticOptions): Promise<void> {
  // Only this call respects the system's setting for touch feedback. The others always vibrate.
  if (Platform.OS === 'android' && !options.ignoreAndroidSystemSettings)
    return Haptics.performAndroidHapticsAsync(androidEffects[kind]);
  if (kind === 'notificationError') return Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error);
  return Haptics.impactAsync(impacts[kind]);
}

export function playHaptic(kind: HapticKind, options: HapticOptions = {}): void {
  play(kind, options).catch(() => {
    if (options.enableVibrateFallback) Vibration.vibrate(20);
  });
}
