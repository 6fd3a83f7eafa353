import { useState } from 'react';

/** A map as state. Each operation makes a new map, so that whoever compares by identity sees the change. */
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
