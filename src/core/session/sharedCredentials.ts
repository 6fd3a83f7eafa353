import { platformName } from '@/platform/deviceInfo';
import type { Credentials } from '@/platform/identityTokens';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { Logger } from '../helpers/Logger';
import { isShare } from './shareMode';

const KEY = 'shared-extension-credentials';

/** The share extension of iOS signs nobody in and renews nothing: it lives on what the main app leaves for it. */
export const usesSharedCredentials = () => isShare && platformName === 'ios';
const leavesCredentials = () => !isShare && platformName === 'ios';

let leftToken: string | undefined;

async function write(credentials?: Credentials) {
  leftToken = credentials?.idToken;
  try {
    await sharedSecureStore.set(KEY, credentials ? JSON.stringify(credentials) : null);
  } catch (error) {
    // Whoever asks for the credentials next tries again.
    leftToken = undefined;
    Logger.warn('Share Extension', 'The credentials were not handed over', error);
  }
}

export const sharedCredentials = {
  async read(): Promise<Credentials | undefined> {
    const text = await sharedSecureStore.get(KEY);
    return text ? (JSON.parse(text) as Credentials) : undefined;
  },

  /** One write for each renewal is enough. */
  leave(credentials: Credentials) {
    if (leavesCredentials() && credentials.idToken !== leftToken) void write(credentials);
  },

  takeBack() {
    if (leavesCredentials()) void write();
  },
};
