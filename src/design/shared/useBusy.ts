import { useRef, useState } from 'react';

/**
 * Lets a screen do something only once at a time, such as sending, whatever the user presses meanwhile. Without `end` it
 * can be done only once.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  // A double press can call `begin` twice before the state is updated.
  const latest = useRef(false);
  const set = (next: boolean) => {
    latest.current = next;
    setIsBusy(next);
  };
  return {
    isBusy,
    /** Returns false if the screen is busy already. */
    begin(): boolean {
      if (latest.current) return false;
      set(true);
      return true;
    },
    end: () => set(false),
  };
}
