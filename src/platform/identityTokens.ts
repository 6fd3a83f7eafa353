import { settings } from './settings';
import { NoAnswerError } from './withLimit';

export interface Credentials {
  idToken: string;
  accessToken: string;
  refreshToken?: string;
  tokenType: string;
  scope?: string;
  /** Seconds since 1970. */
  expiresAt: number;
}

/** The claims of the identity token; namespaced claims stand beside the usual ones. */
export interface IdentityUser {
  sub: string;
  email?: string;
  name?: string;
  nickname?: string;
  picture?: string;
  [claim: string]: unknown;
}

/**
 * "user_cancelled", "mfa_required", "invalid_grant", "network_error", "no_answer", "no_credentials", or the service's own
 * code.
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

/** The setting holds a bare host; a local platform needs "http://" before it. */
function getOrigin(): string {
  const domain = settings.O_AUTH_DOMAIN.replace(/\/+$/, '');
  return domain.includes('://') ? domain : `https://${domain}`;
}

export function getService() {
  return { authorizationEndpoint: `${getOrigin()}/authorize`, tokenEndpoint: `${getOrigin()}/oauth/token` };
}

type Tokens = Omit<Credentials, 'idToken' | 'expiresAt'> & { idToken?: string };

/** A start renews the session: it does so without the library that the sign-in page needs. */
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

/** The token came straight from the token endpoint, so its signature needs no check; what it says does. */
export function toCredentials(response: Tokens, previous?: Credentials): Credentials {
  const { idToken, accessToken, tokenType, scope } = response;
  // A broken service answers without tokens; that says nothing about the user's sign-in.
  if (!idToken) throw new IdentityError('network_error', 'The identity service answered without a token');
  const claims = getClaims(idToken);
  if (claims.aud !== settings.AUTH_CLIENT || claims.iss !== `${getOrigin()}/`)
    throw new IdentityError('invalid_id_token');
  const refreshToken = response.refreshToken ?? previous?.refreshToken;
  return { idToken, accessToken, refreshToken, tokenType, scope, expiresAt: Number(claims.exp) };
}
