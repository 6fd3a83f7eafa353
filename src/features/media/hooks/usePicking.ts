import { useState } from 'react';

/**
 * Tells whether a picker has not answered yet. Sending and saving have to wait for it: iOS closes its picker some seconds
 * before the files are ready, and they would be left out.
 */
export function usePicking() {
  const [count, setCount] = useState(0);
  return {
    isPicking: count > 0,
    /** Returns the answer of the opened picker. */
    waitFor: <Answer>(picker: Promise<Answer>): Promise<Answer> => {
      setCount((current) => current + 1);
      return picker.finally(() => setCount((current) => current - 1));
    },
  };
}
