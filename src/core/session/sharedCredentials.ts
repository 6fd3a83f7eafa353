import { platformName } from '@/platform/deviceInfo';
import type { Credentials } from '@/platform/identityTokens';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { Logger } from '../helpers/Logger';
import { isShare } from './shareMode';

const KEY = 'shared-extension-credentials';

/**
 * The share extension of iOS can neither sign in nor renew credentials. It uses those that the main app stores for it.
 */
export const usesSharedCredentials = () => isShare && platformName === 'ios';
const providesCredentials = () => !isShare && platformName === 'ios';

let storedToken: string | undefined;

async function write(credentials?: Credentials) {
  storedToken = credentials?.idToken;
  try {
    await sharedSecureStore.set(KEY, credentials ? JSON.stringify(credentials) : null);
  } catch (error) {
    // Forget the token, so that the next call of `store` writes again.
    storedToken = undefined;
    Logger.warn('Share Extension', 'The credentials were not handed over', error);
  }
}

export const sharedCredentials = {
  async read(): Promise<Credentials | undefined> {
    const text = await sharedSecureStore.get(KEY);
    return text ? (JSON.parse(text) as Credentials) : undefined;
  },

  /** Stores the credentials for the share extension, once for each new token. */
  store(credentials: Credentials) {
    if (providesCredentials() && credentials.idToken !== storedToken) void write(credentials);
  },

  remove() {
    if (providesCredentials()) void write();
  },
};
