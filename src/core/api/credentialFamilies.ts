import { platformName } from '@/platform/deviceInfo';
import { Auth, isSessionRefused } from '../session/Auth';
import { openAppFromShareExtension } from '../session/openAppFromShareExtension';
import { isShare } from '../session/shareMode';
import { signOut } from '../session/signOut';
import { bearer } from './headers';
import { searchTokens } from './searchTokens';

/** Clients that carry the same credential. They share one renewal at a time. */
export type CredentialFamily = {
  getHeaders: () => Promise<Record<string, string>>;
  /** Renews the credential and returns the new headers. */
  renew: () => Promise<Record<string, string>>;
};

async function getIdentityHeaders(isForced: boolean) {
  try {
    const credentials = await Auth.getCredentials(isForced);
    if (!credentials) throw new Error('Nobody is signed in');
    return { Authorization: bearer(credentials.idToken) };
  } catch (error) {
    // The service has taken the session back: every request would fail until somebody signs in again.
    if (isSessionRefused(error)) void signOut();
    throw error;
  }
}

export const platformFamily: CredentialFamily = {
  getHeaders: () => getIdentityHeaders(false),
  async renew() {
    try {
      return await getIdentityHeaders(true);
    } catch (error) {
      if (isShare && platformName === 'ios') openAppFromShareExtension();
      throw error;
    }
  },
};

export const searchFamily: CredentialFamily = {
  // Without a token the service answers 401, which fetches one.
  getHeaders: async () => ({ 'x-typesense-api-key': searchTokens.get() ?? '' }),
  async renew() {
    await searchTokens.renew();
    return searchFamily.getHeaders();
  },
};
