import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { useAppState } from '@/core/helpers/useAppState';
import { SHARED_CREDENTIALS_KEY } from '@/core/session/Auth';
import { useAuth } from '@/core/session/AuthProvider';
import { isShare } from '@/core/session/shareMode';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { platformName } from '@/platform/deviceInfo';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { Login } from '../login/Login';

/** The main app on iOS leaves its credentials where the share extension finds them. */
function useSharedCredentials() {
  const { credentials, isAuthenticated, isLoading } = useAuth();

  const synchronize = useEffectEvent(() => {
    // While the session is checked nothing is known: an extension opened meanwhile must not find itself signed out.
    if (isShare || platformName !== 'ios' || isLoading) return;
    const text = isAuthenticated && credentials ? JSON.stringify(credentials) : null;
    sharedSecureStore
      .set(SHARED_CREDENTIALS_KEY, text)
      .catch((error) => Logger.warn('Share Extension', 'The credentials were not handed over', error));
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the session is handed over
  useEffect(() => synchronize(), [credentials, isAuthenticated, isLoading]);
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
