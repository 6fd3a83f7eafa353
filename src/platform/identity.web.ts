import { maybeCompleteAuthSession } from 'expo-web-browser';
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
  return maybeCompleteAuthSession().type === 'success';
}
