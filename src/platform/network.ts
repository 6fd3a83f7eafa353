import {
  addEventListener,
  configure,
  fetch as fetchState,
  type NetInfoState,
  refresh,
  useNetInfo,
} from '@react-native-community/netinfo';
import type { NetworkState } from './network.types';
import { settings } from './settings';

const RECHECK_MS = 15_000;

configure({
  reachabilityShortTimeout: RECHECK_MS,
  reachabilityLongTimeout: RECHECK_MS,
  // Otherwise Android would use the system's own check, and these settings would have no effect.
  useNativeReachability: false,
  ...(settings.REACHABILITY_URL && {
    reachabilityUrl: settings.REACHABILITY_URL,
    reachabilityTest: async (response: Response) => response.ok,
  }),
});

function toNetworkState(state: Pick<NetInfoState, 'isConnected' | 'isInternetReachable'>): NetworkState {
  return { isConnected: state.isConnected ?? null, isInternetReachable: state.isInternetReachable ?? null };
}

export async function getNetworkState(): Promise<NetworkState> {
  return toNetworkState(await fetchState());
}

/** Checks the network again instead of returning the last known state. Listeners get the result too. */
export async function refreshNetworkState(): Promise<NetworkState> {
  return toNetworkState(await refresh());
}

/** Calls the listener with the current state and then on every change. Returns a function that removes it. */
export function addNetworkListener(listener: (state: NetworkState) => void): () => void {
  return addEventListener((state) => listener(toNetworkState(state)));
}

export function useNetworkState(): NetworkState {
  return toNetworkState(useNetInfo());
}
