import { useEffect } from 'react';
import { Platform } from 'react-native';
import { isShare } from '@/core/session/shareMode';
import { ToastsController } from '@/design/toasts/ToastsController';
import { useNetworkState } from '@/platform/network';
import { AppNavigator } from './navigation/AppNavigator';
import { EscapeKey } from './navigation/EscapeKey';
import { preloadScreens } from './navigation/lazyScreen';
import { useCheckConnection } from './useCheckConnection';

/** Milliseconds after which the first screen has usually loaded its data. */
const PRELOAD_AFTER = 2000;

export function AppInner() {
  useCheckConnection();

  // Depends on the network, because `preloadScreens` stops when it is lost and has to be called again when it is back.
  const isOnline = useNetworkState().isConnected !== false;
  useEffect(() => {
    // The share target has little memory and shows none of these screens.
    if (isShare || !isOnline) return;
    const timer = setTimeout(preloadScreens, PRELOAD_AFTER);
    return () => clearTimeout(timer);
  }, [isOnline]);

  return (
    <>
      {Platform.OS === 'web' && <EscapeKey />}
      <AppNavigator />
      <ToastsController />
    </>
  );
}
