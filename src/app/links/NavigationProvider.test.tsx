/*
 * Renders the provider with a mocked session and checks when the browser's address survives a
 * change of that session. The rerenders keep one provider mounted, so it remembers the earlier
 * sign-in.
 */
import { render } from '@testing-library/react';
import { type AuthContextValue, useAuth } from '@/core/session/AuthProvider';
import { NavigationProvider } from './NavigationProvider';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: jest.fn() }));

function show(isAuthenticated: boolean, isLoading = false) {
  jest.mocked(useAuth).mockReturnValue({ isAuthenticated, isLoading } as AuthContextValue);
  return <NavigationProvider>{null}</NavigationProvider>;
}

test('the address of an open conversation waits for a sign-in, but is forgotten at the sign-out', () => {
  window.history.replaceState({}, '', '/inbox/a?workspaceId=acme');
  const { rerender } = render(show(false));
  expect(window.location.pathname).toBe('/inbox/a');
  rerender(show(true));
  // The session is being checked again.
  rerender(show(false, true));
  expect(window.location.pathname).toBe('/inbox/a');
  // Loading has ended without a session, so the effect that waited for `isLoading` now resets the
  // address.
  rerender(show(false));
  expect(window.location.pathname).toBe('/');
});
