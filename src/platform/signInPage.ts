import { AuthRequest, exchangeCodeAsync } from 'expo-auth-session';
import { type Credentials, getClaims, getService, IdentityError, toCredentials } from './identityTokens';
import { randomUUID } from './randomUUID';
import { settings } from './settings';
import { withLimit } from './withLimit';

const SCOPES = ['offline_access', 'openid', 'profile', 'email'];
/** The time limit for getting the tokens after the user has signed in, in milliseconds. */
const EXCHANGE_LIMIT = 15_000;

/**
 * Lets the user sign in on the identity service's page. A separate file, because a start with a stored session does not
 * need the sign-in library.
 */
export async function signInOnPage(redirectUri: string): Promise<Credentials> {
  const service = getService();
  const clientId = settings.AUTH_CLIENT;
  const nonce = randomUUID();
  const extraParams = { nonce, prompt: 'login' };
  const request = new AuthRequest({ clientId, redirectUri, scopes: SCOPES, extraParams });
  // The next user of the phone must not find this one's cookies in the browser.
  const result = await request.promptAsync(service, { preferEphemeralSession: true });
  if (result.type !== 'success') {
    const error = result.type === 'error' ? result.error : undefined;
    // The user has closed the page without signing in.
    if (!error || error.code === 'access_denied') throw new IdentityError('user_cancelled');
    throw error;
  }
  const exchange = {
    clientId,
    redirectUri,
    code: result.params.code ?? '',
    extraParams: { code_verifier: request.codeVerifier ?? '' },
  };
  const credentials = toCredentials(await withLimit(EXCHANGE_LIMIT, () => exchangeCodeAsync(exchange, service)));
  if (getClaims(credentials.idToken).nonce !== nonce) throw new IdentityError('invalid_id_token');
  return credentials;
}
