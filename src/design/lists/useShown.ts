import { useReducer, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';

/**
 * Returns the previous data while the list is hidden. In the browser a covered screen has no height, and a recycling
 * list without height throws when its rows change. Spread `box` on the view around the list.
 */
export function useShown<Data>(data: Data) {
  'use no memo'; // Reads the element's height during the render, which the React compiler would remember.
  const ref = useRef<HostInstance>(null);
  const last = useRef(data);
  const [, onLayout] = useReducer((count: number) => count + 1, 0);
  const element = ref.current as { clientHeight?: number } | null;
  // Read the height only if the data has changed, because that makes the browser compute the layout of the whole page.
  const isHeldBack = data !== last.current && Platform.OS === 'web' && element?.clientHeight === 0;
  if (!isHeldBack) last.current = data;
  return { data: last.current, box: { ref, onLayout: Platform.OS === 'web' ? onLayout : undefined } };
}
