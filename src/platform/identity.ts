import { credentialStore } from './credentialStore';
import { createIdentityClient, type IdentityClient } from './identityClient';
import { restartApp } from './restart';

export const identity: IdentityClient = createIdentityClient({
  store: credentialStore,
  getRedirectUri: () => 'com.corvaline://signin',
  // The app and Android's share target cannot lock each other out. If both renew the session at the same time, the one
  // that is refused takes the credentials that the other has stored.
  runAlone: (task) => task(),
  startAfresh: () => void restartApp(),
});

/**
 * True if this page is only the sign-in popup, which passes its result to the app's
 * page. Then nothing may be drawn. Never true on phones.
 */
export function completeSignInPopup(): boolean {
  return false;
}
