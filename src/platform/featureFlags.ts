import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';
import { useSyncExternalStore } from 'react';
import { settings } from './settings';

export interface FlagContext {
  kind: 'user';
  key: string;
  [attribute: string]: unknown;
}

let client: ReactNativeLDClient | undefined;
const listeners = new Set<() => void>();

function announce(): void {
  for (const listener of [...listeners]) listener();
}

/** Signing out closes the client for good, so the next person gets a new one. */
function getClient(): ReactNativeLDClient | undefined {
  if (!client && settings.LD_MOBILE_KEY) {
    client = new ReactNativeLDClient(settings.LD_MOBILE_KEY, AutoEnvAttributes.Enabled);
    client.on('change', announce);
  }
  return client;
}

export const featureFlags = {
  async identify(context: FlagContext): Promise<void> {
    await getClient()?.identify(context);
    announce();
  },

  /** The fallback holds until the flag service has answered. */
  isOn(flag: string, fallback = false): boolean {
    return client?.boolVariation(flag, fallback) ?? fallback;
  },

  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  async close(): Promise<void> {
    const closing = client;
    client = undefined;
    await closing?.close();
    announce();
  },
};

/** Follows the flag live. */
export function useFeatureFlag(flag: string, fallback = false): boolean {
  return useSyncExternalStore(featureFlags.subscribe, () => featureFlags.isOn(flag, fallback));
}
