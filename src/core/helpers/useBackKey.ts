import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { addBackKeyListener } from '@/platform/backKey';

/**
 * Listens to the phone's back key and to Escape while the screen is on top. The
 * listener returns true if it has handled the press.
 */
export function useBackKey(listener: () => boolean) {
  const navigation = useNavigation();
  useEffect(() => addBackKeyListener(() => navigation.isFocused() && listener()), [navigation, listener]);
}
