import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

export const AppStateTypes = { ACTIVE: 'active', INACTIVE: 'inactive', BACKGROUND: 'background' } as const;

type Callbacks = {
  onApplicationWillEnterForeground?: () => void;
  onApplicationWillEnterBackground?: () => void;
  onApplicationWillChangeState?: (state: AppStateStatus) => void;
};

/** Returns whether the app is active, in the background or inactive, and calls the callbacks on changes. */
export function useAppState(callbacks: Callbacks = {}): AppStateStatus {
  const [state, setState] = useState(() => (AppState.currentState ?? AppStateTypes.ACTIVE) as AppStateStatus);
  // A ref, because two changes can arrive before the next render, and the second one is compared with the first.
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
