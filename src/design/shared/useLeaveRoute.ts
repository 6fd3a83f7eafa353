import { useRoute } from '@react-navigation/native';
import { leaveRoute } from '@/core/navigation/navigationService';

/**
 * Returns a function that closes the current screen, even if another one covers it. Called again while the screen
 * disappears, it does nothing. A `count` of 2 also closes the screen below.
 */
export function useLeaveRoute(count = 1) {
  const { key } = useRoute();
  return () => leaveRoute(key, count);
}
