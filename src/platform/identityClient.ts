import { createListeners } from './createListeners';
import {
  type Credentials,
  getUser,
  IdentityError,
  type IdentityUser,
  parseCredentials,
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
  /** Opens the sign-in page. In the browser, call it directly in a press handler, or the popup is blocked. */
  authorize(): Promise<Credentials>;
  /** Returns the stored credentials. Renews them first if they are about to expire or if `forceRefresh` is set. */
  getCredentials(forceRefresh?: boolean): Promise<Credentials>;
  /**
   * Starts a renewal before anything is drawn. The session check at the start
   * then uses its result and need not wait as long.
   */
  renewEarly(): Promise<void>;
  /** Whether credentials are stored. Expired ones count, since `getCredentials` renews them. */
  hasValidCredentials(): Promise<boolean>;
  clear(): Promise<void>;
  /** Aborted at the sign-out, with an `IdentityError` as its reason. */
  getSession(): AbortSignal;
  /** For `useSyncExternalStore`: user, last error, and whether the stored user is still being read. */
  getState(): IdentityState;
  subscribe(listener: () => void): () => void;
}

interface IdentityHost {
  /** Stores the credentials as one text. */
  store: {
    get(): Promise<string | null>;
    set(text: string | null): Promise<void>;
    /** Calls the listener when another tab or process has changed the store. */
    watch?(listener: () => void): void;
  };
  getRedirectUri(): string;
  /**
   * Runs only one renewal at a time among all tabs or processes that share the
   * store. When the signal aborts, the next one may start.
   */
  runAlone<T>(task: () => Promise<T>, signal: AbortSignal): Promise<T>;
  /** Restarts the app without any data of the previous user. */
  startAfresh(): void;
}

/** Credentials that expire within this time count as expired, since a request takes a while to arrive. */
const MARGIN_SECONDS = 30;
/**
 * All requests wait for a running renewal. If the identity service does not
 * answer within this time, in milliseconds, they fail.
 */
const RENEWAL_LIMIT = 10_000;

const loadSignInPage = () => import('./signInPage');

/**
 * Loads the code of the sign-in page in advance. Browsers block a popup that does not open directly after the press.
 */
const prepareSignIn = () =>
  loadSignInPage().catch(() => {
    // Probably offline. `authorize` loads it again.
  });

export function createIdentityClient(host: IdentityHost): IdentityClient {
  const { store, getRedirectUri, runAlone, startAfresh } = host;
  let state: IdentityState = { user: null, error: null, isLoading: true };
  let running: Promise<Credentials> | null = null;
  let early: Promise<Credentials> | null = null;
  /**
   * Aborted at the sign-out, so that requests which still wait for
   * credentials fail and do not continue as the next user.
   */
  let session = new AbortController();
  const { subscribe, notify } = createListeners();

  function publish(change: Partial<IdentityState>): void {
    state = { ...state, ...change };
    notify();
  }

  const read = async () => parseCredentials(await store.get());

  /**
   * Reads the stored credentials. Another tab or process may have signed out or signed in another user. Their
   * credentials are never used here: the app restarts instead.
   */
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
    if (current.idToken !== seen.idToken) return current; // Another tab has already renewed them.
    try {
      const next = toCredentials(await renewTokens(current.refreshToken), current);
      // Store the credentials even if the time limit has passed, except after a
      // sign-out or if newer ones were stored meanwhile.
      if (signal.aborted) throw signal.reason;
      const latest = await readOwn();
      if (latest.idToken !== current.idToken) return latest;
      await store.set(JSON.stringify(next));
      return next;
    } catch (error) {
      if (signal.aborted) throw signal.reason;
      // Another tab may have used the refresh token first. Wait a moment for the credentials that it has stored.
      await new Promise((resolve) => setTimeout(resolve, 200));
      const later = await readOwn();
      if (later.idToken !== current.idToken) return later;
      throw toIdentityError(error);
    }
  }

  read().then(
    (credentials) => {
      if (!credentials) void prepareSignIn();
      // Do nothing if a sign-in or sign-out has finished in the meantime.
      if (state.isLoading) publish({ user: credentials && getUser(credentials), isLoading: false });
    },
    (error) => publish({ error: toIdentityError(error), isLoading: false }),
  );

  store.watch?.(async () => {
    const credentials = await read();
    if (!state.isLoading && state.user?.sub !== (credentials ? getUser(credentials).sub : undefined)) startAfresh();
  });

  /** Starts a renewal or returns the running one. */
  function renew(credentials: Credentials): Promise<Credentials> {
    if (running) return running;
    const renewal = withLimit(RENEWAL_LIMIT, (signal) => runAlone(() => refresh(credentials), signal), session.signal)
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
    async authorize() {
      try {
        const { signInOnPage } = await loadSignInPage();
        const credentials = await signInOnPage(getRedirectUri());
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
      // Do not publish the user again: a new object would start another session check, which renews again, without end.
      const renewal = early ?? renew(credentials);
      early = null;
      return renewal;
    },

    async renewEarly() {
      const credentials = await read().catch(() => null); // The state has this error already.
      if (!credentials) return;
      early = renew(credentials);
      early.catch(() => {
        // `getCredentials` returns the same promise and reports the error.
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
    subscribe,
  };
}
