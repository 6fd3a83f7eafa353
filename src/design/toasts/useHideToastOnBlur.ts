import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { Toast } from './Toast';

/** A toast belongs to the screen that is seen: it goes when the screen or the whole app is left. */
export function useHideToastOnBlur() {
  const isFocused = useIsFocused();
  useAppState({ onApplicationWillEnterBackground: Toast.hide });

  useEffect(() => {
    if (isFocused) return Toast.hide;
  }, [isFocused]);
}
