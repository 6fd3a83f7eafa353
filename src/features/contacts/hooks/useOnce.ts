import { useRef } from 'react';

/** Returns a function that runs only its first callback, so that a double press does not start something twice. */
export function useOnce() {
  const isDone = useRef(false);
  return (run: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    run();
  };
}
