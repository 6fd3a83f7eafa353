import * as SecureStore from 'expo-secure-store';
import { createIdentityClient, type IdentityClient } from './identityClient';
import { restartApp } from './restart';

const KEY = 'identity';

/** The user's sign-in with the identity service. */
export const identity: IdentityClient = createIdentityClient({
  store: {
    get: () => SecureStore.getItemAsync(KEY),
    set: (text) => (text === null ? SecureStore.deleteItemAsync(KEY) : SecureStore.setItemAsync(KEY, text)),
  },
  getRedirectUri: () => 'com.corvaline://signin',
  runAlone: (task) => task(),
  startAfresh: () => void restartApp(),
});

/** True when this page is only the sign-in popup that hands its result to the app: draw nothing then. */
export function completeSignInPopup(): boolean {
  return false;
}
