import * as SecureStore from 'expo-secure-store';
import { makeRoom } from './makeRoom';
import { WHILE_LOCKED } from './whileLocked';

const KEY = 'identity';

/** Credentials for which the phone has no space. They apply until the app is closed. */
let unstored: string | undefined;

/** Keeps the credentials in the system's protected storage. */
export const credentialStore = {
  get: async (): Promise<string | null> => unstored ?? SecureStore.getItemAsync(KEY),
  /** Null removes them. */
  async set(text: string | null): Promise<void> {
    unstored = undefined;
    if (text === null) return SecureStore.deleteItemAsync(KEY);
    const store = () => SecureStore.setItemAsync(KEY, text, WHILE_LOCKED);
    try {
      await store();
    } catch {
      // Do not lose them: the refresh token stored before is used up.
      unstored = text;
      await makeRoom();
      // The user may have signed out meanwhile.
      if (unstored !== text) return;
      await store().then(
        () => {
          unstored = undefined;
        },
        () => {},
      );
    }
  },
};
