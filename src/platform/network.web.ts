/*
 * Derives the network state from `navigator.onLine` at each read and uses the browser's "online"
 * and "offline" events only as a signal to read again. Listeners and the hook share `subscribe`,
 * and nothing is cached.
 */
import { useSyncExternalStore } from 'react';
import type { NetworkState } from './network.types';

/**
 * Both states are constants because `useSyncExternalStore` compares snapshots by identity: a new
 * object from each read would make it render without end.
 */
const ONLINE: NetworkState = { isConnected: true, isInternetReachable: true };
const OFFLINE: NetworkState = { isConnected: false, isInternetReachable: false };

/** A page may not request other hosts to check the connection, so rely on what the browser reports. */
const read = () => (navigator.onLine ? ONLINE : OFFLINE);

function subscribe(listener: () => void): () => void {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export async function getNetworkState(): Promise<NetworkState> {
  return read();
}

export async function refreshNetworkState(): Promise<NetworkState> {
  return read();
}

export function addNetworkListener(listener: (state: NetworkState) => void): () => void {
  let isListening = true;
  // The first report comes after this function has returned, so the listener can already use the
  // remover. A queued microtask cannot be withdrawn, hence the flag.
  queueMicrotask(() => isListening && listener(read()));
  const remove = subscribe(() => listener(read()));
  return () => {
    isListening = false;
    remove();
  };
}

export function useNetworkState(): NetworkState {
  return useSyncExternalStore(subscribe, read);
}
