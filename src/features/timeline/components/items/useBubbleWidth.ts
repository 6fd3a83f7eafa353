import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const subscribe = (listener: () => void) => {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
};

/** Three quarters of the window; on a wide one lines stay readable. */
const getBubbleWidth = () => Math.min(Dimensions.get('window').width * 0.75, 560);

/** How wide bubbles get. The whole window's size would draw every message anew whenever a keyboard comes up. */
export const useBubbleWidth = () => useSyncExternalStore(subscribe, getBubbleWidth);
