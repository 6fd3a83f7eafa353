import { useRef } from 'react';
import { useLeaveRoute } from './useLeaveRoute';

/**
 * Closes the screen that calls it. Only the first call counts: a second press on a screen that already leaves would
 * report twice. `report` runs before the screen goes.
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
