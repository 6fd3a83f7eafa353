import { useRef } from 'react';
import { useLeaveRoute } from './useLeaveRoute';

/**
 * Returns a function that closes the current screen. Only the first call has an effect, because a second press during
 * the closing animation would report the result twice. `report` runs before the screen closes.
 * A screen without a result only needs `useLeaveRoute`.
 */
export function useCloseOnce() {
  const leave = useLeaveRoute();
  const isClosing = useRef(false);
  return (report?: () => void): boolean => {
    if (isClosing.current) return false;
    isClosing.current = true;
    report?.();
    leave();
    return true;
  };
}
