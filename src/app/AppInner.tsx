import { useEffect } from 'react';
import { isShare } from '@/core/session/shareMode';
import { ToastsController } from '@/design/toasts/ToastsController';
import { useNetworkState } from '@/platform/network';
import { AppNavigator } from './navigation/AppNavigator';
import { EscapeKey } from './navigation/EscapeKey';
import { preloadScreens } from './navigation/lazyScreen';
import { useCheckConnection } from './useCheckConnection';

/** By then the first screen has loaded its data. */
const PRELOAD_AFTER = 2000;

export function AppInner() {
  useCheckConnection();

  // A connection that comes back goes on where its loss has ended the fetching.
  const isOnline = useNetworkState().isConnected !== false;
  useEffect(() => {
    // The system leaves the share target little memory, and it shows none of them.
    if (isShare || !isOnline) return;
    const timer = setTimeout(preloadScreens, PRELOAD_AFTER);
    return () => clearTimeout(timer);
  }, [isOnline]);

  return (
    <>
      <EscapeKey />
      <AppNavigator />
      <ToastsController />
    </>
  );
}
