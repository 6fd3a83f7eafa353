/*
 * Checks how the main app hands credentials to the iOS share extension, and what the guard shows
 * in either. `show` sets the session that the mocked `useAuth` reports and returns the guard to
 * render, while `Auth` and `sharedCredentials` are the real ones, fed by a mocked `identity`. The
 * share mode is module state that outlives a test, so it is set back after each one.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { Auth } from '@/core/session/Auth';
import { type AuthContextValue, useAuth } from '@/core/session/AuthProvider';
import { sharedCredentials } from '@/core/session/sharedCredentials';
import { isShareExtension, setIsShare } from '@/core/session/shareMode';
import { identity } from '@/platform/identity';
import { ShareExtensionSharedGroupPreferencesGuard } from './ShareExtensionSharedGroupPreferencesGuard';

jest.mock('@/platform/deviceInfo', () => ({ ...jest.requireActual('@/platform/deviceInfo'), platformName: 'ios' }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: jest.fn() }));
jest.mock('@/platform/identity', () => ({ identity: { getCredentials: jest.fn() } }));
jest.mock('./Login', () => ({ Login: () => 'login' }));

/**
 * Only the middle part, the payload, is filled, as in a JWT without header and signature. `number`
 * makes two tokens of one `sub` differ, as after a renewal.
 */
const toToken = (sub: string, number: number) => `.${btoa(JSON.stringify({ sub, number }))}.`;
const loading = { isLoading: true, isAuthenticated: false };
const signedIn = { isLoading: false, isAuthenticated: true };
const signedOut = { isLoading: false, isAuthenticated: false };

function show(session: Partial<AuthContextValue>) {
  jest.mocked(useAuth).mockReturnValue(session as AuthContextValue);
  return (
    <ShareExtensionSharedGroupPreferencesGuard>
      <Text>app</Text>
    </ShareExtensionSharedGroupPreferencesGuard>
  );
}

afterEach(() => setIsShare(false));

test('only the exact launch property starts the app as share extension', () => {
  expect(['ShareExtension', 'shareextension', 'Share Extension', '', undefined].map(isShareExtension)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});

test('the main app shares each renewed credential with the extension, and removes it at the sign-out', async () => {
  const find = async () => (await sharedCredentials.read())?.idToken;
  const renew = async (idToken: string) => {
    const credentials = { idToken, accessToken: 'a', tokenType: 'Bearer', expiresAt: 1 };
    jest.mocked(identity.getCredentials).mockResolvedValue(credentials);
    await Auth.getCredentials();
  };
  const [first, second] = [toToken('jana', 1), toToken('jana', 2)];
  const { rerender } = render(show(signedIn));
  await renew(first);
  expect(await find()).toBe(first);
  await renew(second);
  expect(await find()).toBe(second);
  // An extension that was opened for Jana gets nothing of the next user: it would send her text in their name.
  await renew(toToken('marek', 1));
  expect(await find()).toBeUndefined();
  await renew(second);

  // Loading also reports `isAuthenticated: false`, yet must not count as a sign-out.
  rerender(show(loading));
  expect(await find()).toBe(second);
  rerender(show(signedOut));
  // The guard starts the removal in an effect and does not wait for it, hence the repeated look.
  await waitFor(async () => expect(await find()).toBeUndefined());
  // The main app keeps its content at the sign-out, since this guard shows the login screen only
  // in the extension.
  screen.getByText('app');
});

test('the extension shows the login screen only if nobody is signed in', () => {
  setIsShare(true);
  const { container, rerender } = render(show(loading));
  // The loading overlay has no text, so an empty container means that neither the login nor the
  // app is shown.
  expect(container.textContent).toBe('');
  rerender(show(signedOut));
  expect(container.textContent).toBe('login');
  rerender(show(signedIn));
  expect(container.textContent).toBe('app');
});
