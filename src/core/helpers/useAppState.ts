import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

export const AppStateTypes = { ACTIVE: 'active', INACTIVE: 'inactive', BACKGROUND: 'background' } as const;

type Callbacks = {
  onApplicationWillEnterForeground?: () => void;
  onApplicationWillEnterBackground?: () => void;
  onApplicationWillChangeState?: (state: AppStateStatus) => void;
};

/** Returns the state last seen. */
export function useAppState(callbacks: Callbacks = {}): AppStateStatus {
  const [state, setState] = useState(() => (AppState.currentState ?? AppStateTypes.ACTIVE) as AppStateStatus);
  // Two changes can arrive before the next drawing: the second must know the first.
  const lastSeen = useRef(state);

  const handleChange = useEffectEvent((next: AppStateStatus) => {
    const wasActive = lastSeen.current === AppStateTypes.ACTIVE;
    lastSeen.current = next;
    if (next === AppStateTypes.ACTIVE) callbacks.onApplicationWillEnterForeground?.();
    else if (wasActive && (next === AppStateTypes.INACTIVE || next === AppStateTypes.BACKGROUND))
      callbacks.onApplicationWillEnterBackground?.();
    callbacks.onApplicationWillChangeState?.(next);
    setState(next);
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => handleChange(next));
    return () => subscription.remove();
  }, []);

  return state;
}
