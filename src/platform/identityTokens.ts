import { settings } from './settings';
import { NoAnswerError } from './withLimit';

export interface Credentials {
  idToken: string;
  accessToken: string;
  refreshToken?: string;
  tokenType: string;
  scope?: string;
  /** Seconds since 1970, by the device's clock. */
  expiresAt: number;
}

/** The claims of the identity token, both the standard ones and those with a namespace. */
export interface IdentityUser {
  sub: string;
  email?: string;
  name?: string;
  nickname?: string;
  picture?: string;
  [claim: string]: unknown;
}

/**
 * `code` is "user_cancelled", "network_error", "no_answer", "no_credentials", "invalid_id_token", or a code of the
 * identity service, such as "invalid_grant" and "mfa_required".
 */
export class IdentityError extends Error {
  constructor(
    readonly code: string,
    message = code,
  ) {
    super(message);
    this.name = 'IdentityError';
  }
}

export function toIdentityError(error: unknown): IdentityError {
  if (error instanceof IdentityError) return error;
  if (error instanceof NoAnswerError) return new IdentityError('no_answer', error.message);
  const { code, message } = error as { code?: unknown; message?: string };
  return new IdentityError(typeof code === 'string' ? code : 'network_error', message);
}

export function getClaims(idToken: string): Record<string, unknown> {
  const payload = (idToken.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
  const bytes = Uint8Array.from(atob(payload), (char) => char.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
}

export const getUser = ({ idToken }: Credentials) => getClaims(idToken) as IdentityUser;

/** Reads stored credentials. Damaged ones count as missing, so that the user can sign in again. */
export function parseCredentials(text: string | null): Credentials | null {
  try {
    const credentials = JSON.parse(text ?? 'null') as Credentials | null;
    return credentials && getUser(credentials).sub ? credentials : null;
  } catch {
    return null;
  }
}

/** The setting is usually a host name without a scheme. For a local platform it includes "http://". */
function getOrigin(): string {
  const domain = settings.O_AUTH_DOMAIN.replace(/\/+$/, '');
  return domain.includes('://') ? domain : `https://${domain}`;
}

export function getService() {
  return { authorizationEndpoint: `${getOrigin()}/authorize`, tokenEndpoint: `${getOrigin()}/oauth/token` };
}

type Tokens = Omit<Credentials, 'idToken' | 'expiresAt'> & { idToken?: string };

/** Renews the tokens without the sign-in library, because every start needs this and the library takes long to load. */
export async function renewTokens(refreshToken = ''): Promise<Tokens> {
  const form = { grant_type: 'refresh_token', client_id: settings.AUTH_CLIENT, refresh_token: refreshToken };
  const answer = await fetch(getService().tokenEndpoint, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded', Accept: 'application/json' },
    body: new URLSearchParams(form).toString(),
  });
  const tokens = await answer.json();
  if (tokens.error) throw new IdentityError(tokens.error, tokens.error_description);
  return {
    idToken: tokens.id_token,
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    tokenType: tokens.token_type ?? 'bearer',
    scope: tokens.scope,
  };
}

/**
 * Checks the token's claims. Its signature needs no check, because the token came directly from the identity service.
 */
export function toCredentials(response: Tokens, previous?: Credentials): Credentials {
  const { idToken, accessToken, tokenType, scope } = response;
  // An answer without a token is a fault of the service and does not mean that the session is over.
  if (!idToken) throw new IdentityError('network_error', 'The identity service answered without a token');
  const claims = getClaims(idToken);
  if (claims.aud !== settings.AUTH_CLIENT || claims.iss !== `${getOrigin()}/`)
    throw new IdentityError('invalid_id_token');
  const refreshToken = response.refreshToken ?? previous?.refreshToken;
  // The token has just been issued. With the service's own times, a device whose clock is an hour fast would renew the
  // token before every request.
  const expiresAt = Date.now() / 1000 + Number(claims.exp) - Number(claims.iat);
  return { idToken, accessToken, refreshToken, tokenType, scope, expiresAt };
}
