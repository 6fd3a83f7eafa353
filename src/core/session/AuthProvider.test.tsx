/*
 * Renders the auth hook inside its provider for two sessions that ended without a regular
 * sign-out: one is followed by a new login, the other is found at the start.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { identity } from '@/platform/identity';
import { IdentityError } from '@/platform/identityTokens';
import { signInOnPage } from '@/platform/signInPage';
import { getUserProfile } from '../store/account/actions';
import { getSignedInUser } from '../store/account/selectors';
import '../store/account/account';
import { store } from '../store/store';
import { Auth } from './Auth';
import { AuthProvider, useAuth } from './AuthProvider';

jest.mock('@/platform/signInPage', () => ({ signInOnPage: jest.fn() }));

test('a sign-in forgets the previous user, whose session was lost without a sign-out', async () => {
  // This promise never settles, so the old user can't have disappeared because a sign-in was
  // completed.
  jest.mocked(signInOnPage).mockReturnValue(new Promise(() => {}));
  store.dispatch(getUserProfile.fulfilled({ id: 'ada', workspace: {} } as never, '', undefined));
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => result.current.login());
  expect(getSignedInUser(store.getState())).toBeUndefined();
});

test('the app starts signed out if the session is over, even if the device does not delete its credentials', async () => {
  jest.spyOn(Auth, 'hasValidCredentials').mockResolvedValue(true);
  // Rejects both the forced renewal and the plain read that follows it. The session counts as over
  // only if both are refused.
  jest.spyOn(Auth, 'getCredentials').mockRejectedValue(new IdentityError('invalid_grant'));
  jest.spyOn(identity, 'clear').mockRejectedValue(new Error('Locked'));
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  // While the check runs, isAuthenticated is false anyway, so the assertion below means something
  // only after loading has ended.
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.isAuthenticated).toBe(false);
});
