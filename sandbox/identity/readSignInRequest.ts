import { Refusal } from '../server/Refusal';
import type { Query } from '../server/reader';
import type { SignInRequest } from './Identity';

const APP_SCHEME = 'com.corvaline:';
const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Whether the address belongs to the app itself, to a page on this machine, or to the host under which the sandbox was
 * requested. Only these may receive sign-in codes and read answers.
 */
export function isOwnAddress(address: string, host: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  if (protocol === APP_SCHEME) return true;
  return protocol === 'http:' && [...LOOPBACK, new URL(`http://${host}`).hostname].includes(hostname);
}

/** Checks the query of the sign-in page. If the redirect address is not allowed, it throws and does not redirect. */
export function readSignInRequest(query: Query, host: string): SignInRequest {
  const redirectUri = query.needed('redirect_uri');
  if (!isOwnAddress(redirectUri, host)) throw new Refusal(400, `redirect_uri "${redirectUri}" is not allowed here`);
  query.neededOneOf('response_type', ['code']);
  query.neededOneOf('code_challenge_method', ['S256']);
  const scope = query.needed('scope');
  if (!scope.split(' ').includes('openid')) throw new Refusal(400, 'scope: "openid" is missing');
  return {
    clientId: query.needed('client_id'),
    redirectUri,
    scope,
    codeChallenge: query.needed('code_challenge'),
    nonce: query.text('nonce'),
  };
}
