import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { Logger } from '@/core/helpers/Logger';
import { identity } from '@/platform/identity';
import type { IdentityState } from '@/platform/identityClient';
import { type Credentials, getUser } from '@/platform/identityTokens';
import { recording } from '@/platform/recording';
import { hideSplash } from '@/platform/splash';
import { withLimit } from '@/platform/withLimit';
import { Auth, isSessionRefused } from './Auth';
import { openAppFromShareExtension } from './openAppFromShareExtension';
import { usesSharedCredentials } from './sharedCredentials';
import { isShare } from './shareMode';
import { signOut } from './signOut';

export type AuthContextValue = IdentityState & {
  isAuthenticated: boolean;
  credentials?: Credentials;
  login: () => void;
  logout: () => Promise<void>;
};

/** Nobody waits longer for a network that does not answer: the stored credentials serve until then. */
const RENEWAL_PATIENCE = 3000;

const AuthContext = createContext<AuthContextValue | null>(null);

export function useAuth(): AuthContextValue {
  const value = use(AuthContext);
  if (!value) throw new Error('useAuth must be used within an AuthProvider');
  return value;
}

async function startRecordingSession() {
  const isRecording = await recording.isRecording().catch(() => false);
  if (!isRecording) recording.startNewSession();
}

function login() {
  if (isShare) return openAppFromShareExtension();
  void clearQueryCache();
  // Not awaited: the outcome arrives through the identity service's state.
  identity
    .authorize({ scope: 'offline_access openid profile email', prompt: 'login', ephemeral: true })
    .then(startRecordingSession)
    .catch((error) => Logger.error('Login', error));
}

/** The service has taken the session back, and what is stored has expired too: every request would fail from now on. */
async function isSessionOver(failure: unknown) {
  return (
    isSessionRefused(failure) &&
    Auth.getCredentials().then(
      () => false,
      (error) => isSessionRefused(error),
    )
  );
}

export function AuthProvider({ children }: PropsWithChildren) {
  const { user, error, isLoading } = useSyncExternalStore(identity.subscribe, identity.getState, identity.getState);
  const [isChecking, setIsChecking] = useState(true);
  const [hasSession, setHasSession] = useState(false);
  const [credentials, setCredentials] = useState<Credentials>();

  const checks = useRef(0);

  const checkCredentials = useEffectEvent(async () => {
    checks.current += 1;
    const check = checks.current;
    // A newer check knows the newer state: an older one that ends later has nothing to say.
    const isLatest = () => check === checks.current;
    setIsChecking(true);
    try {
      const isSignedIn = (await Auth.hasValidCredentials()) || Boolean(user);
      if (isLatest()) setHasSession(isSignedIn);
      const renewal = isSignedIn ? Auth.getCredentials(true) : Promise.resolve(undefined);
      await withLimit(RENEWAL_PATIENCE, () => renewal.then((renewed) => isLatest() && setCredentials(renewed)));
    } catch (failure) {
      // Ends in another check, which finds nobody.
      if (await isSessionOver(failure)) return signOut();
      // Offline, for example: what the session was before the failure holds.
      Logger.warn('Auth', 'The credentials were not renewed', failure);
    }
    if (!isLatest()) return;
    hideSplash().catch(() => {
      // It is hidden already.
    });
    setIsChecking(false);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the identity service's state asks for a check
  useEffect(() => {
    if (!Auth.isUserCancelledAuthError(error)) void checkCredentials();
  }, [user, error, isLoading]);

  const value: AuthContextValue = {
    // Nobody has signed in to the share extension of iOS itself.
    user: usesSharedCredentials() && credentials ? getUser(credentials) : user,
    error,
    isLoading: isLoading || isChecking,
    isAuthenticated: hasSession && !isChecking,
    credentials,
    login,
    logout: signOut,
  };
  return <AuthContext value={value}>{children}</AuthContext>;
}
