import { useRef } from 'react';

/** Runs only the first of all that it is given: the second press of a double one must not start anything again. */
export function useOnce() {
  const isDone = useRef(false);
  return (run: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    run();
  };
}
