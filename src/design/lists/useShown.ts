import { useReducer, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';

/**
 * Holds new rows back while the list cannot be seen. The browser gives a covered screen no height, and a recycling list
 * without a height fails on changes. Spread `box` on the view around the list.
 */
export function useShown<Data>(data: Data) {
  'use no memo'; // Reads the page while drawing: a remembered answer would be old.
  const ref = useRef<HostInstance>(null);
  const last = useRef(data);
  const [, onLayout] = useReducer((count: number) => count + 1, 0);
  const element = ref.current as { clientHeight?: number } | null;
  // Asked only about new rows: the question makes the browser lay out the whole page.
  const isHeldBack = data !== last.current && Platform.OS === 'web' && element?.clientHeight === 0;
  if (!isHeldBack) last.current = data;
  return { data: last.current, box: { ref, onLayout: Platform.OS === 'web' ? onLayout : undefined } };
}
