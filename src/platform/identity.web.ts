import { createIdentityClient, type IdentityClient } from './identityClient';
import { waitUntil } from './withLimit';

const KEY = 'corvaline.identity';

export const identity: IdentityClient = createIdentityClient({
  store: {
    get: async () => localStorage.getItem(KEY),
    set: async (text) => (text === null ? localStorage.removeItem(KEY) : localStorage.setItem(KEY, text)),
    // Without a key everything has been deleted.
    watch: (listener) => window.addEventListener('storage', ({ key }) => (key === KEY || key === null) && listener()),
  },
  getRedirectUri: () => `${window.location.origin}/`,
  // Tabs share one refresh token, which is good for a single use.
  runAlone: async (task, isOver) =>
    navigator.locks ? navigator.locks.request(KEY, { signal: isOver }, () => waitUntil(isOver, task())) : task(),
  // The address may name what the person before had open.
  startAfresh: () => window.location.replace('/'),
});

export function completeSignInPopup(): boolean {
  const answer = new URLSearchParams(window.location.search);
  const isPopup = Boolean(window.opener) && answer.has('state') && (answer.has('code') || answer.has('error'));
  if (isPopup)
    void import('expo-web-browser').then(({ maybeCompleteAuthSession }) => {
      // Nobody waits for this answer: the page becomes an ordinary one.
      if (maybeCompleteAuthSession().type !== 'success') window.location.replace(window.location.pathname);
    });
  return isPopup;
}
