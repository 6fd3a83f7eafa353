import { AutoEnvAttributes, ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';
import { createListeners } from './createListeners';
import { settings } from './settings';

interface FlagContext {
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

  /** False until the flag service has answered. */
  isOn(flag: string): boolean {
    return client?.boolVariation(flag, false) ?? false;
  },

  subscribe,

  async close(): Promise<void> {
    const closing = client;
    client = undefined;
    await closing?.close();
    notify();
  },
};
