import {
  type Credentials,
  getUser,
  IdentityError,
  type IdentityUser,
  renewTokens,
  toCredentials,
  toIdentityError,
} from './identityTokens';
import { withLimit } from './withLimit';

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
  /** Ends at the sign-out, with an `IdentityError` as its reason. */
  getSession(): AbortSignal;
  /** Made for `useSyncExternalStore`: user, last error, and whether the stored user is still being read. */
  getState(): IdentityState;
  subscribe(listener: () => void): () => void;
}

export interface IdentityHost {
  /** Keeps the credentials as one text. */
  store: {
    get(): Promise<string | null>;
    set(text: string | null): Promise<void>;
    /** Tells of changes that others make who share the store. */
    watch?(listener: () => void): void;
  };
  getRedirectUri(): string;
  /** Runs one refresh at a time among all that share the store, and lets the next one go on when the signal ends. */
  runAlone<T>(task: () => Promise<T>, isOver: AbortSignal): Promise<T>;
  /** Begins anew, with nothing left of the person before. */
  startAfresh(): void;
}

const SCOPE = 'offline_access openid profile email';
/** Credentials that expire within this time count as expired: a request needs a while to arrive. */
const MARGIN_SECONDS = 30;
/** Every request of the app waits for a renewal. Those of a service that does not answer fail then, and say so. */
const RENEWAL_LIMIT = 10_000;

const loadSignInPage = () => import('./signInPage');

/** While nobody is signed in: the page has to open straight from the press. */
const prepareSignIn = () =>
  loadSignInPage().catch(() => {
    // Offline. The press asks again.
  });

export function createIdentityClient(host: IdentityHost): IdentityClient {
  const { store, getRedirectUri, runAlone, startAfresh } = host;
  let state: IdentityState = { user: null, error: null, isLoading: true };
  let running: Promise<Credentials> | null = null;
  let early: Promise<Credentials> | null = null;
  /** Ends at the sign-out: who still waits then fails, instead of going on as the next person. */
  let session = new AbortController();
  const listeners = new Set<() => void>();

  function publish(change: Partial<IdentityState>): void {
    state = { ...state, ...change };
    for (const listener of [...listeners]) listener();
  }

  async function read(): Promise<Credentials | null> {
    const text = await store.get();
    return text ? (JSON.parse(text) as Credentials) : null;
  }

  /** Another tab or process can have signed out, or in as somebody else: that is never taken over. */
  async function readOwn(): Promise<Credentials> {
    const { signal } = session;
    const credentials = await read();
    if (signal.aborted) throw signal.reason;
    const isForeign = state.user && state.user.sub !== (credentials && getUser(credentials).sub);
    if (isForeign) startAfresh();
    if (isForeign || !credentials) throw new IdentityError('no_credentials');
    return credentials;
  }

  async function refresh(seen: Credentials): Promise<Credentials> {
    const { signal } = session;
    const current = await readOwn();
    if (current.idToken !== seen.idToken) return current; // Another tab was faster.
    try {
      const next = toCredentials(await renewTokens(current.refreshToken), current);
      // An answer that comes after its time is still good, unless the person has left or has newer credentials.
      if (signal.aborted) throw signal.reason;
      const latest = await readOwn();
      if (latest.idToken !== current.idToken) return latest;
      await store.set(JSON.stringify(next));
      return next;
    } catch (error) {
      if (signal.aborted) throw signal.reason;
      // Another tab may have used the refresh token up; what it stored arrives here a little late.
      await new Promise((resolve) => setTimeout(resolve, 200));
      const later = await readOwn();
      if (later.idToken !== current.idToken) return later;
      throw toIdentityError(error);
    }
  }

  read().then(
    (credentials) => {
      if (!credentials) void prepareSignIn();
      // A sign-in or sign-out that was faster has the last word.
      if (state.isLoading) publish({ user: credentials && getUser(credentials), isLoading: false });
    },
    (error) => publish({ error: toIdentityError(error), isLoading: false }),
  );

  store.watch?.(async () => {
    const credentials = await read();
    if (!state.isLoading && state.user?.sub !== (credentials ? getUser(credentials).sub : undefined)) startAfresh();
  });

  /** One renewal for all who ask meanwhile. */
  function renew(credentials: Credentials): Promise<Credentials> {
    if (running) return running;
    const renewal = withLimit(RENEWAL_LIMIT, (isOver) => runAlone(() => refresh(credentials), isOver), session.signal)
      .catch((error) => {
        throw toIdentityError(error);
      })
      .finally(() => {
        if (running === renewal) running = null;
      });
    running = renewal;
    return renewal;
  }

  return {
    async authorize({ scope = SCOPE, prompt = 'login', ephemeral = true } = {}) {
      try {
        const { signInOnPage } = await loadSignInPage();
        const credentials = await signInOnPage({ redirectUri: getRedirectUri(), scope, prompt, ephemeral });
        await store.set(JSON.stringify(credentials));
        publish({ user: getUser(credentials), error: null, isLoading: false });
        return credentials;
      } catch (reason) {
        const error = toIdentityError(reason);
        publish({ error, isLoading: false });
        throw error;
      }
    },

    async getCredentials(forceRefresh = false) {
      const credentials = await readOwn();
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
      session.abort(new IdentityError('no_credentials'));
      early = null;
      running = null;
      try {
        await store.set(null);
      } finally {
        session = new AbortController();
      }
      void prepareSignIn();
      publish({ user: null, error: null, isLoading: false });
    },

    getSession: () => session.signal,
    getState: () => state,

    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
