import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { forgetAnswers } from '../api/responseCache';
import { keepTrying } from './keepTrying';
import { useAppState } from './useAppState';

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
    // What was answered before is as old as what is shown.
    forgetAnswers();
    await keepTrying(run, () => turn === turns.current);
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
