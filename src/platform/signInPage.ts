import { AuthRequest, exchangeCodeAsync, type TokenResponse } from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';

type Page = {
  clientId: string;
  redirectUri: string;
  scope: string;
  prompt: string;
  ephemeral: boolean;
  service: { authorizationEndpoint: string; tokenEndpoint: string };
};
/** `isClosed`: the person left without signing in. */
type Outcome = { isClosed: true } | { isClosed: false; tokens: TokenResponse; nonce: string };

/** Lets the person sign in on the identity service's own page. In a file of its own: a start with a session needs none. */
export async function openSignInPage(page: Page): Promise<Outcome> {
  const { clientId, redirectUri, scope, prompt, ephemeral, service } = page;
  const nonce = randomUUID();
  const request = new AuthRequest({ clientId, redirectUri, scopes: scope.split(' '), extraParams: { nonce, prompt } });
  const result = await request.promptAsync(service, { preferEphemeralSession: ephemeral });
  if (result.type !== 'success') {
    const error = result.type === 'error' ? result.error : undefined;
    if (!error || error.code === 'access_denied') return { isClosed: true };
    throw error;
  }
  const exchange = {
    clientId,
    redirectUri,
    code: result.params.code ?? '',
    extraParams: { code_verifier: request.codeVerifier ?? '' },
  };
  return { isClosed: false, tokens: await exchangeCodeAsync(exchange, service), nonce };
}
