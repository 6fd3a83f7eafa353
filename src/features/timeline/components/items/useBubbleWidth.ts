import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const subscribe = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};

/** Three quarters of the window. The limit keeps long lines readable on a wide screen. */
const getBubbleWidth = () => Math.min(Dimensions.get('window').width * 0.75, 560);

/** The greatest width of a bubble. Not `useWindowDimensions`: every message would render when the keyboard opens. */
export const useBubbleWidth = () => useSyncExternalStore(subscribe, getBubbleWidth);
