import { useEffect, useEffectEvent } from 'react';
import { useAppState } from './useAppState';

const listeners = new Set<() => void>();

/** Whoever finds out that changes may have been missed tells it to everything that shows the platform's data. */
export function announceReturn() {
  for (const listener of [...listeners]) listener();
}

/** Runs when what is shown may be old: the app is back from the background, or the live connection after a loss. */
export function useReturn(onReturn: () => void) {
  const run = useEffectEvent(onReturn);
  useAppState({ onApplicationWillEnterForeground: onReturn });
  useEffect(() => {
    const listener = () => run();
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, []);
}
