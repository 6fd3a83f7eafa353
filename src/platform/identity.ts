import { credentialStore } from './credentialStore';
import { createIdentityClient, type IdentityClient } from './identityClient';
import { restartApp } from './restart';

/** The user's sign-in with the identity service. */
export const identity: IdentityClient = createIdentityClient({
  store: credentialStore,
  getRedirectUri: () => 'com.corvaline://signin',
  runAlone: (task) => task(),
  startAfresh: () => void restartApp(),
});

/** True when this page is only the sign-in popup that hands its result to the app: draw nothing then. */
export function completeSignInPopup(): boolean {
  return false;
}
