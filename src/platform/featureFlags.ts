import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';
import { useSyncExternalStore } from 'react';
import { createListeners } from './createListeners';
import { settings } from './settings';

export interface FlagContext {
  kind: 'user';
  key: string;
  [attribute: string]: unknown;
}

let client: ReactNativeLDClient | undefined;
const { subscribe, notify } = createListeners();

/** The sign-out closes the client permanently, so create a new one for the next user. */
function getClient(): ReactNativeLDClient | undefined {
  if (!client && settings.LD_MOBILE_KEY) {
    client = new ReactNativeLDClient(settings.LD_MOBILE_KEY, AutoEnvAttributes.Enabled);
    client.on('change', () => notify());
  }
  return client;
}

export const featureFlags = {
  async identify(context: FlagContext): Promise<void> {
    await getClient()?.identify(context);
    notify();
  },

  /** Returns the fallback until the flag service has answered. */
  isOn(flag: string, fallback = false): boolean {
    return client?.boolVariation(flag, fallback) ?? fallback;
  },

  subscribe,

  async close(): Promise<void> {
    const closing = client;
    client = undefined;
    await closing?.close();
    notify();
  },
};

/** Renders again when the flag changes. */
export function useFeatureFlag(flag: string, fallback = false): boolean {
  return useSyncExternalStore(featureFlags.subscribe, () => featureFlags.isOn(flag, fallback));
}
