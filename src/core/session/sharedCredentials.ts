import { platformName } from '@/platform/deviceInfo';
import { type Credentials, getUser, parseCredentials } from '@/platform/identityTokens';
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

/** The user for whom the share extension was opened. */
let openedFor: string | undefined;

export const sharedCredentials = {
  /**
   * Nothing if another user has signed in since the share extension was opened: its text would be sent in their name.
   */
  async read(): Promise<Credentials | undefined> {
    const credentials = parseCredentials(await sharedSecureStore.get(KEY));
    if (!credentials) return undefined;
    const { sub } = getUser(credentials);
    openedFor ??= sub;
    return sub === openedFor ? credentials : undefined;
  },

  /** Stores the credentials for the share extension, once for each new token. */
  store(credentials: Credentials) {
    if (providesCredentials() && credentials.idToken !== storedToken) void write(credentials);
  },

  remove() {
    if (providesCredentials()) void write();
  },
};
