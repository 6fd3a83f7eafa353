import { useState } from 'react';

/** A map as React state. Each change creates a new map, so that comparisons by identity notice it. */
export function useMap<Key, Value>(initialEntries: Iterable<readonly [Key, Value]> = []) {
  const [map, setMap] = useState<ReadonlyMap<Key, Value>>(() => new Map(initialEntries));
  const [operations] = useState(() => ({
    set: (key: Key, value: Value) => setMap((current) => new Map(current).set(key, value)),
    setAll: (entries: Iterable<readonly [Key, Value]>) => setMap(new Map(entries)),
    remove: (key: Key) =>
      setMap((current) => {
        const next = new Map(current);
        next.delete(key);
        return next;
      }),
    reset: () => setMap(new Map()),
  }));
  return [map, operations] as const;
}
