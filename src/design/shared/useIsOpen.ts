import { useEffect, useRef } from 'react';

/** Returns a function that tells whether the screen is still open, for answers that arrive after it was left. */
export function useIsOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
