import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createListeners } from '@/platform/createListeners';
import { forgetAnswers } from '../api/responseCache';
import { keepTrying } from './keepTrying';
import { useAppState } from './useAppState';

const returns = createListeners();

/** Call this when live events may have been missed. Everything that uses `useReturn` then loads its data again. */
export const announceReturn = returns.notify;

/**
 * Calls `catchUp` when the shown data may be outdated: the app comes back from the background,
 * or the live connection was restored. Missed events are not sent again, so `catchUp` is
 * repeated at growing intervals until it resolves to true. Returns a function that starts this at once.
 */
export function useReturn(catchUp: () => Promise<boolean> | undefined) {
  const run = useEffectEvent(catchUp);
  const turns = useRef(0);

  const [follow] = useState(() => async () => {
    turns.current += 1;
    const turn = turns.current;
    // Kept answers are as outdated as the data on the screen.
    forgetAnswers();
    await keepTrying(run, () => turn === turns.current);
  });
  useAppState({ onApplicationWillEnterForeground: follow });
  useEffect(() => {
    const stop = returns.subscribe(follow);
    return () => {
      turns.current += 1;
      stop();
    };
  }, [follow]);
  return follow;
}
