import { Auth, isSessionRefused } from '../session/Auth';
import { openAppFromShareExtension } from '../session/openAppFromShareExtension';
import { usesSharedCredentials } from '../session/sharedCredentials';
import { signOut } from '../session/signOut';
import { bearer } from './headers';
import { searchTokens } from './searchTokens';

/** Clients that carry the same credential. They share one renewal at a time. */
export type CredentialFamily = {
  getHeaders: () => Promise<Record<string, string>>;
  /** Renews the credential and returns the new headers, in place of those that the service has refused. */
  renew: (refused: Record<string, unknown>) => Promise<Record<string, string>>;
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
  async renew(refused) {
    try {
      const headers = await getIdentityHeaders(true);
      if (usesSharedCredentials() && headers.Authorization === refused.Authorization)
        throw new Error('The main app has not renewed the session');
      return headers;
    } catch (error) {
      if (usesSharedCredentials()) openAppFromShareExtension();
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
