import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { addBackKeyListener } from '@/platform/backKey';

/** The phone's back key and Escape, while the screen is on top. The listener answers whether it has used the press. */
export function useBackKey(listener: () => boolean) {
  const navigation = useNavigation();
  useEffect(() => addBackKeyListener(() => navigation.isFocused() && listener()), [navigation, listener]);
}
