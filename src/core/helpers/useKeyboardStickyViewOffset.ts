import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** `bottom`: the inset of the safe area. Phones with a gesture bar have more than 20. */
export function getKeyboardStickyViewOffset(bottom: number, platform: string) {
  if (bottom <= 20) return { opened: -10, closed: Math.min(-bottom, -10) };
  return platform === 'ios' ? { opened: bottom - 20, closed: 0 } : { opened: -bottom, closed: -bottom };
}

/** How far the view that follows the keyboard stands off, while the keyboard is open and while it is closed. */
export const useKeyboardStickyViewOffset = () => getKeyboardStickyViewOffset(useSafeAreaInsets().bottom, Platform.OS);
