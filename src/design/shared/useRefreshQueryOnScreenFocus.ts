import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';

/** Reloads each time the screen gains the focus again, never when it is first shown. */
export function useRefreshQueryOnScreenFocus(reload: () => unknown) {
  const newest = useRef(reload);
  const isFirstFocus = useRef(true);
  useLayoutEffect(() => {
    newest.current = reload;
  });
  // Registered once, by a function that never changes: registering anew runs it at once, and a reload function made
  // at each draw would then load without end.
  const onFocus = useCallback(() => {
    if (isFirstFocus.current) isFirstFocus.current = false;
    else newest.current();
  }, []);
  useFocusEffect(onFocus);
}
