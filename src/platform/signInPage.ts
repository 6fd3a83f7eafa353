import { AuthRequest, exchangeCodeAsync } from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { type Credentials, getClaims, getService, IdentityError, toCredentials } from './identityTokens';
import { settings } from './settings';
import { withLimit } from './withLimit';

type Page = { redirectUri: string; scope: string; prompt: string; ephemeral: boolean };

/** Once the person has signed in, only the service can keep them waiting. */
const EXCHANGE_LIMIT = 15_000;

/** Lets the person sign in on the identity service's own page. In a file of its own: a start with a session needs none. */
export async function signInOnPage({ redirectUri, scope, prompt, ephemeral }: Page): Promise<Credentials> {
  const service = getService();
  const clientId = settings.AUTH_CLIENT;
  const nonce = randomUUID();
  const request = new AuthRequest({ clientId, redirectUri, scopes: scope.split(' '), extraParams: { nonce, prompt } });
  const result = await request.promptAsync(service, { preferEphemeralSession: ephemeral });
  if (result.type !== 'success') {
    const error = result.type === 'error' ? result.error : undefined;
    // The person left without signing in.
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
