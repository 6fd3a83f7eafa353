import { useSyncExternalStore } from 'react';
import { forgetAfter, type Span } from '../store/endings';

/** Values by key outside the store, kept until the `span` ends. `empty` stands for a key without one. */
export function createKeyedStore<Value>(empty: Value, span: Span) {
  const values = new Map<string, Value>();
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };
  const get = (key?: string): Value => (key === undefined ? empty : (values.get(key) ?? empty));

  function set(key: string, value: Value) {
    if (value === get(key)) return;
    if (value === empty) values.delete(key);
    else values.set(key, value);
    for (const listener of [...listeners]) listener();
  }

  forgetAfter(span, () => {
    values.clear();
    for (const listener of [...listeners]) listener();
  });

  return {
    get,
    set,
    clear: (key: string) => set(key, empty),
    useValue: (key?: string) =>
      useSyncExternalStore(
        subscribe,
        () => get(key),
        () => get(key),
      ),
  };
}
