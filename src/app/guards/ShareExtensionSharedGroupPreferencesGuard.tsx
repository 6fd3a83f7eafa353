import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { useAuth } from '@/core/session/AuthProvider';
import { sharedCredentials } from '@/core/session/sharedCredentials';
import { isShare } from '@/core/session/shareMode';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { Login } from '../login/Login';

/** Each renewal leaves its credentials for the share extension of iOS; signed out, the main app takes them back. */
function useSharedCredentials() {
  const { isAuthenticated, isLoading } = useAuth();

  const synchronize = useEffectEvent(() => {
    // While the session is checked nothing is known: an extension opened meanwhile must not find itself signed out.
    if (!isLoading && !isAuthenticated) sharedCredentials.takeBack();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the session asks for a new look
  useEffect(() => synchronize(), [isAuthenticated, isLoading]);
  useAppState({ onApplicationWillChangeState: synchronize });
}

/** Hands the session to the share extension, and keeps the extension closed while it has none. */
export function ShareExtensionSharedGroupPreferencesGuard({ children }: PropsWithChildren) {
  const { credentials, isLoading } = useAuth();
  useSharedCredentials();
  if (!isShare) return children;
  if (isLoading) return <GlobalLoadingOverlay />;
  return credentials ? children : <Login />;
}
