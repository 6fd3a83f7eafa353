import { useEffect } from 'react';
import { isShare } from '@/core/session/shareMode';
import { ToastsController } from '@/design/toasts/ToastsController';
import { AppNavigator } from './navigation/AppNavigator';
import { EscapeKey } from './navigation/EscapeKey';
import { preloadScreens } from './navigation/lazyScreen';
import { useCheckConnection } from './useCheckConnection';

/** By then the first screen has loaded its data. */
const PRELOAD_AFTER = 2000;

export function AppInner() {
  useCheckConnection();

  useEffect(() => {
    // The system leaves the share target little memory, and it shows none of them.
    if (isShare) return;
    const timer = setTimeout(preloadScreens, PRELOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <EscapeKey />
      <AppNavigator />
      <ToastsController />
    </>
  );
}
