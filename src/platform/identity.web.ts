import { createIdentityClient, type IdentityClient } from './identityClient';
import { waitUntil } from './withLimit';

const KEY = 'corvaline.identity';

export const identity: IdentityClient = createIdentityClient({
  store: {
    get: async () => localStorage.getItem(KEY),
    set: async (text) => (text === null ? localStorage.removeItem(KEY) : localStorage.setItem(KEY, text)),
    // A null key means that the whole storage was cleared.
    watch: (listener) => window.addEventListener('storage', ({ key }) => (key === KEY || key === null) && listener()),
  },
  getRedirectUri: () => `${window.location.origin}/`,
  // All tabs share one refresh token, which can be used only once.
  runAlone: async (task, signal) =>
    navigator.locks ? navigator.locks.request(KEY, { signal }, () => waitUntil(signal, task())) : task(),
  // Not a mere reload, because the address may belong to something that the previous user had open.
  startAfresh: () => window.location.replace('/'),
});

export function completeSignInPopup(): boolean {
  const answer = new URLSearchParams(window.location.search);
  const isPopup = Boolean(window.opener) && answer.has('state') && (answer.has('code') || answer.has('error'));
  if (isPopup)
    void import('expo-web-browser').then(({ maybeCompleteAuthSession }) => {
      // No page waits for this result, so reload without it and start the app as usual.
      if (maybeCompleteAuthSession().type !== 'success') window.location.replace(window.location.pathname);
    });
  return isPopup;
}
