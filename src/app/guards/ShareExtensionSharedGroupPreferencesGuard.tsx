import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { useAuth } from '@/core/session/AuthProvider';
import { sharedCredentials } from '@/core/session/sharedCredentials';
import { isShare } from '@/core/session/shareMode';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { Login } from './Login';

/**
 * As soon as nobody is signed in, removes the credentials that `Auth.getCredentials` has stored for the share extension
 * of iOS.
 */
function useRemovalAfterSignOut() {
  const { isAuthenticated, isLoading } = useAuth();

  const removeIfSignedOut = useEffectEvent(() => {
    // Not while the session is being checked, or a share extension opened at that moment would find nobody signed in.
    if (!isLoading && !isAuthenticated) sharedCredentials.remove();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the session asks for a new look
  useEffect(() => removeIfSignedOut(), [isAuthenticated, isLoading]);
  useAppState({ onApplicationWillChangeState: removeIfSignedOut });
}

/** In the share extension, shows the login screen if nobody is signed in. */
export function ShareExtensionSharedGroupPreferencesGuard({ children }: PropsWithChildren) {
  const { isAuthenticated, isLoading } = useAuth();
  useRemovalAfterSignOut();
  if (!isShare) return children;
  if (isLoading) return <GlobalLoadingOverlay />;
  return isAuthenticated ? children : <Login />;
}
