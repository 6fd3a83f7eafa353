import { BackHandler } from 'react-native';

/** Hears the hardware back key, newest listener first. Returning true keeps the press from going on. */
export function addBackKeyListener(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
