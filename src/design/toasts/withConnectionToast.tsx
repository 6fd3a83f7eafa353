import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { useNetworkState } from '@/platform/network';
import { Toast, type ToastPosition, ToastType } from './Toast';
import { useHideToastOnBlur } from './useHideToastOnBlur';

function useConnectionToast(position: ToastPosition) {
  const { isConnected, isInternetReachable } = useNetworkState();
  const isFocused = useIsFocused();
  const isSeen = useAppState() === AppStateTypes.ACTIVE && isFocused;

  useEffect(() => {
    if (!isSeen) return;
    const isKnown = isConnected !== null && isInternetReachable !== null;
    if (!isKnown || (isConnected && isInternetReachable)) return Toast.hideType(ToastType.noConnection);
    // The screen also regains focus when a menu closes. What was pressed there may have just failed, which only the error
    // toast tells.
    const shown = Toast.getCurrent();
    if (shown?.isVisible && shown.type === ToastType.error) return;
    Toast.show({ type: ToastType.noConnection, position, bottomOffset: 0 });
  }, [isSeen, isConnected, isInternetReachable, position]);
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
