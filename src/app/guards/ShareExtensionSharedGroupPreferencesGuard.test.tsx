import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { SHARED_CREDENTIALS_KEY } from '@/core/session/Auth';
import { type AuthContextValue, useAuth } from '@/core/session/AuthProvider';
import { isShareExtension, setIsShare } from '@/core/session/shareMode';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { ShareExtensionSharedGroupPreferencesGuard } from './ShareExtensionSharedGroupPreferencesGuard';

jest.mock('@/platform/deviceInfo', () => ({ ...jest.requireActual('@/platform/deviceInfo'), platformName: 'ios' }));
jest.mock('@/core/session/AuthProvider', () => ({ useAuth: jest.fn() }));
jest.mock('../login/Login', () => ({ Login: () => 'login' }));

const credentials = { idToken: 'a', accessToken: 'b', tokenType: 'Bearer', expiresAt: 1 };
const loading = { isLoading: true, isAuthenticated: false };
const signedIn = { isLoading: false, isAuthenticated: true, credentials };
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

test('only the exact launch property makes a share extension', () => {
  expect(['ShareExtension', 'shareextension', 'Share Extension', '', undefined].map(isShareExtension)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
});

test('the main app leaves its credentials for the extension, and takes them back at sign-out only', async () => {
  const stored = () => sharedSecureStore.get(SHARED_CREDENTIALS_KEY);
  const { rerender } = render(show(signedIn));
  await waitFor(async () => expect(JSON.parse((await stored()) ?? 'null')).toEqual(credentials));

  rerender(show(loading));
  expect(await stored()).not.toBeNull();
  rerender(show(signedOut));
  await waitFor(async () => expect(await stored()).toBeNull());
  screen.getByText('app');
});

test('the extension shows itself only with credentials', () => {
  setIsShare(true);
  const { container, rerender } = render(show(loading));
  expect(container.textContent).toBe('');
  rerender(show(signedOut));
  expect(container.textContent).toBe('login');
  rerender(show(signedIn));
  expect(container.textContent).toBe('app');
});
