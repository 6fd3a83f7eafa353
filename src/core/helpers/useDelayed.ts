import { useEffect, useState } from 'react';

/**
 * Returns the latest value that has stayed unchanged for so many milliseconds. Searches use it, most of them with the
 * default, to wait until the user stops typing.
 */
export function useDelayed<Value>(value: Value, milliseconds = 300): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return settled;
}
