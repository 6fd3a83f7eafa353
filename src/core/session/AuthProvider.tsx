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
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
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
  login: () => void;
  logout: () => Promise<void>;
};

/**
 * The start waits at most this long for a renewal, in milliseconds. Without an
 * answer the app opens with the stored credentials.
 */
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
  // Without a sign-out, for example when the stored credentials were lost, the previous user's record is still there. Not
  // `logout`: it would drop the files in the composers, which the same user still wants to send.
  void store.dispatch(reset());
  void clearQueryCache();
  // Not awaited: `identity` reports the result through its state.
  identity
    .authorize()
    .then(startRecordingSession)
    .catch((error) => Logger.error('Login', error));
}

/** The session belongs to the main app, so a sign-out here would leave the user signed in, without a workspace. */
const leaveShareExtension = async () => openAppFromShareExtension();

/**
 * The identity service refuses to renew the session, and the stored token has
 * expired too, so every further request would fail.
 */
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
  const { user, error, isLoading } = useSyncExternalStore(identity.subscribe, identity.getState);
  const [isChecking, setIsChecking] = useState(true);
  const [hasSession, setHasSession] = useState(false);
  const [credentials, setCredentials] = useState<Credentials>();

  const checks = useRef(0);

  const checkCredentials = useEffectEvent(async () => {
    checks.current += 1;
    const check = checks.current;
    // Only the latest check may set the state: an earlier one may end later, with outdated results.
    const isLatest = () => check === checks.current;
    setIsChecking(true);
    try {
      const isSignedIn = (await Auth.hasValidCredentials()) || Boolean(user);
      if (isLatest()) setHasSession(isSignedIn);
      const renewal = isSignedIn ? Auth.getCredentials(true) : Promise.resolve(undefined);
      await withLimit(RENEWAL_PATIENCE, () => renewal.then((renewed) => isLatest() && setCredentials(renewed)));
    } catch (failure) {
      if (await isSessionOver(failure)) {
        // The sign-out changes the identity service's state, which starts another check. If the device fails to delete the
        // credentials there is none, and this check has to end the start.
        await signOut();
        if (isLatest()) setHasSession(false);
      } else {
        // For example offline. Keep the session as it was.
        Logger.warn('Auth', 'The credentials were not renewed', failure);
      }
    }
    if (!isLatest()) return;
    hideSplash().catch(() => {
      // It is already hidden.
    });
    setIsChecking(false);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the identity service's state asks for a check
  useEffect(() => {
    if (!Auth.isUserCancelledAuthError(error)) void checkCredentials();
  }, [user, error, isLoading]);

  const value: AuthContextValue = {
    // In the share extension of iOS nobody signs in, so the user is read from the shared credentials.
    user: usesSharedCredentials() && credentials ? getUser(credentials) : user,
    error,
    isLoading: isLoading || isChecking,
    isAuthenticated: hasSession && !isChecking,
    login,
    logout: usesSharedCredentials() ? leaveShareExtension : signOut,
  };
  return <AuthContext value={value}>{children}</AuthContext>;
}
