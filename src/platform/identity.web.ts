import { createIdentityClient, type IdentityClient } from './identityClient';

const KEY = 'corvaline.identity';

export const identity: IdentityClient = createIdentityClient({
  store: {
    get: async () => localStorage.getItem(KEY),
    set: async (text) => (text === null ? localStorage.removeItem(KEY) : localStorage.setItem(KEY, text)),
  },
  getRedirectUri: () => `${window.location.origin}/`,
  // Tabs share one refresh token, which is good for a single use.
  runAlone: (task) => (navigator.locks ? navigator.locks.request('corvaline.identity', task) : task()),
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
