import {
  addEventListener,
  configure,
  fetch,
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
  // The system's own word only says that there is a network, not that it leads anywhere.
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
  return toNetworkState(await fetch());
}

/** Asks anew instead of telling what was last known; listeners hear the answer. */
export async function refreshNetworkState(): Promise<NetworkState> {
  return toNetworkState(await refresh());
}

/** Called soon with the present state, then on every change. Returns the removal. */
export function addNetworkListener(listener: (state: NetworkState) => void): () => void {
  return addEventListener((state) => listener(toNetworkState(state)));
}

export function useNetworkState(): NetworkState {
  return toNetworkState(useNetInfo());
}
