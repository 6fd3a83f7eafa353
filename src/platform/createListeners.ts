/** A list of listeners. `subscribe` returns a function that removes the listener, as `useSyncExternalStore` expects. */
export function createListeners<News extends unknown[] = []>() {
  const listeners = new Set<(...news: News) => void>();
  return {
    subscribe: (listener: (...news: News) => void): (() => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify: (...news: News): void => {
      // Go through a copy: a listener that removes and adds itself while it
      // is called would otherwise be called forever.
      for (const listener of [...listeners]) listener(...news);
    },
    isEmpty: (): boolean => listeners.size === 0,
  };
}
