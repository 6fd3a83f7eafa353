import { BackHandler } from 'react-native';

/**
 * Listens to the phone's back key. The newest listener is called first; if it returns true, the others are not called.
 */
export function addBackKeyListener(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
