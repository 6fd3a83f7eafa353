/*
 * Chooses between the loading overlay, the error screen, the app and the login screen by the state
 * of `useAuth`.
 */
import type { PropsWithChildren } from 'react';
import { Auth } from '@/core/session/Auth';
import { useAuth } from '@/core/session/AuthProvider';
import { usesSharedCredentials } from '@/core/session/sharedCredentials';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { AuthError, AuthErrorCause } from './AuthError';
import { Login } from './Login';

/** Shows the login screen if nobody is signed in. */
export function AuthGuard({ children }: PropsWithChildren) {
  const { isLoading, isAuthenticated, error } = useAuth();
  if (isLoading) return <GlobalLoadingOverlay />;
  // A sign-in that the user cancelled is no failure and falls through to the checks below. Another
  // error comes first and hides the app even from a signed-in user.
  if (error && !Auth.isUserCancelledAuthError(error)) return <AuthError cause={AuthErrorCause.Auth0Error} />;
  if (isAuthenticated || usesSharedCredentials()) return children;
  return <Login />;
}
