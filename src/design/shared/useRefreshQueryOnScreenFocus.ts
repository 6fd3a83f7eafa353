import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';

/** Calls `reload` whenever the screen gets the focus again, but not when it is first shown. */
export function useRefreshQueryOnScreenFocus(reload: () => unknown) {
  const newest = useRef(reload);
  const isFirstFocus = useRef(true);
  useLayoutEffect(() => {
    newest.current = reload;
  });
  // The callback must not change: `useFocusEffect` runs a new one at once, and if `reload`
  // changed with each render, it would load without end.
  const onFocus = useCallback(() => {
    if (isFirstFocus.current) isFirstFocus.current = false;
    else newest.current();
  }, []);
  useFocusEffect(onFocus);
}
