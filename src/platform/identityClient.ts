import { settings } from './settings';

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

/** "user_cancelled", "mfa_required", "invalid_grant", "network_error", "no_credentials", or the service's own code. */
export class IdentityError extends Error {
  constructor(
    readonly code: string,
    message = code,
  ) {
    super(message);
    this.name = 'IdentityError';
  }
}

export interface IdentityState {
  user: IdentityUser | null;
  error: IdentityError | null;
  isLoading: boolean;
}

export interface IdentityClient {
  /** Opens the sign-in page. In the browser call it straight from a press, or the popup is blocked. */
  authorize(options?: { scope?: string; prompt?: 'login' | 'none'; ephemeral?: boolean }): Promise<Credentials>;
  /** The stored credentials, refreshed when they are about to expire or when asked to. */
  getCredentials(forceRefresh?: boolean): Promise<Credentials>;
  /** The session check of a start asks for fresh credentials: this has them on their way before anything is drawn. */
  renewEarly(): Promise<void>;
  hasValidCredentials(): Promise<boolean>;
  clear(): Promise<void>;
  /** Made for `useSyncExternalStore`: user, last error, and whether the stored user is still being read. */
  getState(): IdentityState;
  subscribe(listener: () => void): () => void;
}

export interface IdentityHost {
  /** Keeps the credentials as one text. */
  store: { get(): Promise<string | null>; set(text: string | null): Promise<void> };
  getRedirectUri(): string;
  /** Runs one refresh at a time among all that share the store. */
  runAlone<T>(task: () => Promise<T>): Promise<T>;
}

const SCOPE = 'offline_access openid profile email';
/** Credentials that expire within this time count as expired: a request needs a while to arrive. */
const MARGIN_SECONDS = 30;

function getClaims(idToken: string): Record<string, unknown> {
  const payload = (idToken.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/');
  const bytes = Uint8Array.from(atob(payload), (char) => char.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
}

/** The setting holds a bare host; a local platform needs "http://" before it. */
function getOrigin(): string {
  const domain = settings.O_AUTH_DOMAIN.replace(/\/+$/, '');
  return domain.includes('://') ? domain : `https://${domain}`;
}

function getService() {
  return { authorizationEndpoint: `${getOrigin()}/authorize`, tokenEndpoint: `${getOrigin()}/oauth/token` };
}

function toIdentityError(error: unknown): IdentityError {
  if (error instanceof IdentityError) return error;
  const { code, message } = error as { code?: unknown; message?: string };
  return new IdentityError(typeof code === 'string' ? code : 'network_error', message);
}

type Tokens = Omit<Credentials, 'idToken' | 'expiresAt'> & { idToken?: string };

/** A start renews the session: it does so without the library that the sign-in page needs. */
async function renewTokens(refreshToken = ''): Promise<Tokens> {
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

const loadSignInPage = () => import('./signInPage');

/** While nobody is signed in: the page has to open straight from the press. */
const prepareSignIn = () =>
  loadSignInPage().catch(() => {
    // Offline. The press asks again.
  });

/** The token came straight from the token endpoint, so its signature needs no check; what it says does. */
function toCredentials(response: Tokens, previous?: Credentials): Credentials {
  const { idToken, accessToken, tokenType, scope } = response;
  // A broken service answers without tokens; that says nothing about the user's sign-in.
  if (!idToken) throw new IdentityError('network_error', 'The identity service answered without a token');
  const claims = getClaims(idToken);
  if (claims.aud !== settings.AUTH_CLIENT || claims.iss !== `${getOrigin()}/`)
    throw new IdentityError('invalid_id_token');
  const refreshToken = response.refreshToken ?? previous?.refreshToken;
  return { idToken, accessToken, refreshToken, tokenType, scope, expiresAt: Number(claims.exp) };
}

export function createIdentityClient({ store, getRedirectUri, runAlone }: IdentityHost): IdentityClient {
  let state: IdentityState = { user: null, error: null, isLoading: true };
  let running: Promise<Credentials> | null = null;
  let early: Promise<Credentials> | null = null;
  let signOuts = 0;
  const listeners = new Set<() => void>();

  function publish(change: Partial<IdentityState>): void {
    state = { ...state, ...change };
    for (const listener of [...listeners]) listener();
  }

  async function read(): Promise<Credentials | null> {
    const text = await store.get();
    return text ? (JSON.parse(text) as Credentials) : null;
  }

  const getUser = (credentials: Credentials) => getClaims(credentials.idToken) as IdentityUser;

  async function refresh(seen: Credentials): Promise<Credentials> {
    const before = signOuts;
    const current = await read();
    if (!current) throw new IdentityError('no_credentials');
    if (current.idToken !== seen.idToken) return current; // Another tab was faster.
    try {
      const next = toCredentials(await renewTokens(current.refreshToken), current);
      // Signed out meanwhile: writing back would sign the user in again.
      if (before !== signOuts || !(await read())) throw new IdentityError('no_credentials');
      await store.set(JSON.stringify(next));
      return next;
    } catch (error) {
      // Another tab may have used the refresh token up; what it stored arrives here a little late.
      await new Promise((resolve) => setTimeout(resolve, 200));
      const later = await read();
      if (later && later.idToken !== current.idToken) return later;
      throw toIdentityError(error);
    }
  }

  async function signIn(scope: string, prompt: string, ephemeral: boolean): Promise<Credentials> {
    const { openSignInPage } = await loadSignInPage();
    const outcome = await openSignInPage({
      clientId: settings.AUTH_CLIENT,
      redirectUri: getRedirectUri(),
      scope,
      prompt,
      ephemeral,
      service: getService(),
    });
    if (outcome.isClosed) throw new IdentityError('user_cancelled');
    const credentials = toCredentials(outcome.tokens);
    if (getClaims(credentials.idToken).nonce !== outcome.nonce) throw new IdentityError('invalid_id_token');
    await store.set(JSON.stringify(credentials));
    return credentials;
  }

  read().then(
    (credentials) => {
      if (!credentials) void prepareSignIn();
      // A sign-in or sign-out that was faster has the last word.
      if (state.isLoading) publish({ user: credentials && getUser(credentials), isLoading: false });
    },
    (error) => publish({ error: toIdentityError(error), isLoading: false }),
  );

  /** One renewal for all who ask meanwhile. */
  function renew(credentials: Credentials): Promise<Credentials> {
    running ??= runAlone(() => refresh(credentials)).finally(() => {
      running = null;
    });
    return running;
  }

  return {
    async authorize({ scope = SCOPE, prompt = 'login', ephemeral = true } = {}) {
      try {
        const credentials = await signIn(scope, prompt, ephemeral);
        publish({ user: getUser(credentials), error: null, isLoading: false });
        return credentials;
      } catch (reason) {
        const error = toIdentityError(reason);
        publish({ error, isLoading: false });
        throw error;
      }
    },

    async getCredentials(forceRefresh = false) {
      const credentials = await read();
      if (!credentials) throw new IdentityError('no_credentials');
      if (!forceRefresh && credentials.expiresAt > Date.now() / 1000 + MARGIN_SECONDS) return credentials;
      // The user stays as published: a new one would make the session check its credentials again, without end.
      const renewal = early ?? renew(credentials);
      early = null;
      return renewal;
    },

    async renewEarly() {
      const credentials = await read();
      if (!credentials) return;
      early = renew(credentials);
      early.catch(() => {
        // Whoever asks for the credentials hears of it.
      });
    },

    async hasValidCredentials() {
      return Boolean(await read());
    },

    async clear() {
      signOuts += 1;
      early = null;
      await store.set(null);
      void prepareSignIn();
      publish({ user: null, error: null, isLoading: false });
    },

    getState: () => state,

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
