import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** `bottom`: the bottom inset of the safe area. It is above 20 on phones with a gesture bar. */
export function getKeyboardStickyViewOffset(bottom: number, platform: string) {
  if (bottom <= 20) return { opened: -10, closed: Math.min(-bottom, -10) };
  return platform === 'ios' ? { opened: bottom - 20, closed: 0 } : { opened: -bottom, closed: -bottom };
}

/**
 * The offsets of a view that sticks to the keyboard, for the open and the closed keyboard. Positive ones move it down.
 */
export function useKeyboardStickyViewOffset() {
  const { bottom } = useSafeAreaInsets();
  const { opened, closed } = getKeyboardStickyViewOffset(bottom, Platform.OS);
  // On Android the height to which this is added includes the navigation bar, so do not add that bar again.
  return { opened: Platform.OS === 'android' ? opened + bottom : opened, closed };
}
