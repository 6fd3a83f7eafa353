import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useSyncExternalStore } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { useNetworkState } from '@/platform/network';
import { Toast, type ToastPosition, ToastType } from './Toast';
import { useHideToastOnBlur } from './useHideToastOnBlur';

const isErrorShown = () => {
  const toast = Toast.getCurrent();
  return toast?.type === ToastType.error && toast.isVisible;
};

function useConnectionToast(position: ToastPosition) {
  const { isConnected, isInternetReachable } = useNetworkState();
  const isFocused = useIsFocused();
  const isSeen = useAppState() === AppStateTypes.ACTIVE && isFocused;
  // The screen also regains focus when a menu closes. What was pressed there may have just failed, which only the error
  // toast tells.
  const hasToWait = useSyncExternalStore(Toast.subscribe, isErrorShown);

  useEffect(() => {
    if (!isSeen) return;
    const isKnown = isConnected !== null && isInternetReachable !== null;
    if (!isKnown || (isConnected && isInternetReachable)) return Toast.hideType(ToastType.noConnection);
    if (!hasToWait) Toast.show({ type: ToastType.noConnection, position, bottomOffset: 0 });
  }, [isSeen, isConnected, isInternetReachable, hasToWait, position]);
}

/**
 * Returns the screen with a toast that appears when the connection is lost. Declare the screen's function on its own: the
 * React compiler skips functions that are written as an argument, and the whole screen, with its list, would render again
 * whenever another one covers it.
 */
export function withConnectionToast<Props extends object>(
  Screen: ComponentType<Props>,
  position: ToastPosition = 'top',
) {
  return function ScreenWithConnectionToast(props: Props) {
    useHideToastOnBlur();
    useConnectionToast(position);
    return <Screen {...props} />;
  };
}
