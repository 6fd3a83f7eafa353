import { useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { refreshNetworkState } from '@/platform/network';

const INTERVAL = 15_000;

/** Checks the network repeatedly while the app is active. The listeners of `platform/network` get the results. */
export function useCheckConnection() {
  const appState = useAppState();

  const check = useEffectEvent(() => {
    if (appState !== AppStateTypes.ACTIVE) return;
    refreshNetworkState().catch((error) => Logger.warn('Network', 'The state could not be refreshed', error));
  });

  useEffect(() => {
    const timer = setInterval(() => check(), INTERVAL);
    return () => clearInterval(timer);
  }, []);
}
