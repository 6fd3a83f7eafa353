import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { useAuth } from '@/core/session/AuthProvider';
import { sharedCredentials } from '@/core/session/sharedCredentials';
import { isShare } from '@/core/session/shareMode';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { Login } from './Login';

/**
 * Removes the credentials of the share extension of iOS when nobody is
 * signed in. `Auth.getCredentials` stores them there.
 */
function useSharedCredentials() {
  const { isAuthenticated, isLoading } = useAuth();

  const synchronize = useEffectEvent(() => {
    // Not while the session is being checked, or a share extension opened at that moment would find nobody signed in.
    if (!isLoading && !isAuthenticated) sharedCredentials.remove();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the session asks for a new look
  useEffect(() => synchronize(), [isAuthenticated, isLoading]);
  useAppState({ onApplicationWillChangeState: synchronize });
}

/** Prepares the credentials for the share extension. In the extension itself, shows nothing while there are none. */
export function ShareExtensionSharedGroupPreferencesGuard({ children }: PropsWithChildren) {
  const { credentials, isLoading } = useAuth();
  useSharedCredentials();
  if (!isShare) return children;
  if (isLoading) return <GlobalLoadingOverlay />;
  return credentials ? children : <Login />;
}
