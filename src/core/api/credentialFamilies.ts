import type { Credentials } from '@/platform/identityTokens';
import { Auth, isSessionRefused } from '../session/Auth';
import { openAppFromShareExtension } from '../session/openAppFromShareExtension';
import { usesSharedCredentials } from '../session/sharedCredentials';
import { signOut } from '../session/signOut';
import { bearer, SEARCH_TOKEN_HEADER } from './headers';
import { searchTokens } from './searchTokens';

/** A group of HTTP clients that send the same credential. An expired credential is renewed once for the whole group. */
export type CredentialFamily = {
  getHeaders: () => Promise<Record<string, string>>;
  /** Renews the credential and returns the new headers. `refused`: the headers that the service did not accept. */
  renew: (refused: Record<string, unknown>) => Promise<Record<string, string>>;
};

/** The user's credentials for a request to the platform. */
export async function requireCredentials(isForced = false): Promise<Credentials> {
  try {
    const credentials = await Auth.getCredentials(isForced);
    if (!credentials) throw new Error('Nobody is signed in');
    return credentials;
  } catch (error) {
    // The identity service no longer renews this session, so every request would fail until the user signs in again.
    if (isSessionRefused(error)) void signOut();
    throw error;
  }
}

const getIdentityHeaders = async (isForced: boolean) => ({
  Authorization: bearer((await requireCredentials(isForced)).idToken),
});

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
  // Without a token the search service answers 401, and that makes `renew` fetch one.
  getHeaders: async () => ({ [SEARCH_TOKEN_HEADER]: searchTokens.get() ?? '' }),
  async renew() {
    await searchTokens.renew();
    return searchFamily.getHeaders();
  },
};
