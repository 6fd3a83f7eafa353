/*
 * Checks against a simulated platform that a session revoked from outside ends on the login
 * screen, not on an error that no retry can clear. `Start` takes the place of the real guards: the
 * refused list request brings up `AuthError`, whose renewal is refused too, and the sign-out that
 * follows changes what `useAuth` reports.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { ApiClientProvider } from '@/core/api/query/ApiClientProvider';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { AuthProvider, useAuth } from '@/core/session/AuthProvider';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import { identity } from '@/platform/identity';
import { signInOnPage } from '@/platform/signInPage';
import { SafeAreaRootProvider } from '../providers/SafeAreaRootProvider';
import { AuthError, AuthErrorCause } from './AuthError';

jest.mock('@/platform/signInPage', () => ({ signInOnPage: jest.fn() }));

beginWithPlatform();

function Start() {
  const { isLoading, isAuthenticated } = useAuth();
  // Without retries the first refusal is already the error, so `AuthError` appears at once.
  const { error } = useUserWorkspacesList(useApiClient(), undefined, { retry: false });
  if (!isLoading && !isAuthenticated) return <Text>Login</Text>;
  return error && <AuthError cause={AuthErrorCause.UserWorkspacesListNetworkError} failure={error} />;
}

test('a session that was ended elsewhere leads to the login screen, although its token has not expired yet', async () => {
  // The sign-in page answers with the identity that is already stored, so `authorize` needs no
  // real page.
  jest.mocked(signInOnPage).mockResolvedValue(JSON.parse(localStorage.getItem('corvaline.identity') ?? ''));
  await identity.authorize();
  platform.control.revokeRefreshTokens();
  // The platform refuses the token now, but the app still takes it for valid.
  platform.control.expireTokens();
  render(
    <QueryClientProvider>
      <AuthProvider>
        <ApiClientProvider baseUrl={platform.origin}>
          <SafeAreaRootProvider>
            <Start />
          </SafeAreaRootProvider>
        </ApiClientProvider>
      </AuthProvider>
    </QueryClientProvider>,
  );
  await screen.findByText('Login');
});
