import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { sleep } from './sleep';
import { useAppState } from './useAppState';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

const listeners = new Set<() => void>();

/** Whoever finds out that changes may have been missed tells it to everything that shows the platform's data. */
export function announceReturn() {
  for (const listener of [...listeners]) listener();
}

/**
 * Runs when what is shown may be old: the app is back from the background, or the live connection has begun anew. What
 * was missed meanwhile nobody tells again, so while `catchUp` answers false it is tried once more, at growing intervals.
 */
export function useReturn(catchUp: () => Promise<boolean> | undefined) {
  const run = useEffectEvent(catchUp);
  const turns = useRef(0);

  const [follow] = useState(() => async () => {
    turns.current += 1;
    const turn = turns.current;
    for (let pause = FIRST_PAUSE; turn === turns.current; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      if ((await run()) !== false) return;
      await sleep(pause);
    }
  });
  useAppState({ onApplicationWillEnterForeground: follow });
  useEffect(() => {
    listeners.add(follow);
    return () => {
      turns.current += 1;
      listeners.delete(follow);
    };
  }, [follow]);
}
