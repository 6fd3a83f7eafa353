import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';
import { forgetAfter, type Span } from '../store/endings';

/**
 * Keeps values by key outside of the Redux store until the `span` ends.
 * `empty` is the value of every key that has none.
 */
export function createKeyedStore<Value>(empty: Value, span: Span) {
  const values = new Map<string, Value>();
  const { subscribe, notify } = createListeners();

  const get = (key?: string): Value => (key === undefined ? empty : (values.get(key) ?? empty));

  function set(key: string, value: Value) {
    if (value === get(key)) return;
    if (value === empty) values.delete(key);
    else values.set(key, value);
    notify();
  }

  forgetAfter(span, () => {
    values.clear();
    notify();
  });

  return {
    get,
    set,
    clear: (key: string) => set(key, empty),
    /** The value of the first of these keys that has one. */
    useFirst: (keys: readonly string[]) =>
      useSyncExternalStore(subscribe, () => get(keys.find((key) => values.has(key)))),
  };
}
