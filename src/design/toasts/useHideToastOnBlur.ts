import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { Toast } from './Toast';

/** Hides the toast when the screen or the app is left, since it belongs to that screen. */
export function useHideToastOnBlur() {
  const isFocused = useIsFocused();
  useAppState({ onApplicationWillEnterBackground: Toast.hide });

  useEffect(() => {
    if (isFocused) return Toast.hide;
  }, [isFocused]);
}
