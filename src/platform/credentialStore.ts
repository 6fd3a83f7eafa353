import * as SecureStore from 'expo-secure-store';
import { makeRoom } from './makeRoom';
import { WHILE_LOCKED } from './whileLocked';

const KEY = 'identity';

/**
 * Credentials that the phone has not stored yet, or for which it has no space. They apply until the app is closed: the
 * refresh token stored before is used up.
 */
let unstored: string | undefined;

/** Keeps the credentials in the system's protected storage. */
export const credentialStore = {
  get: async (): Promise<string | null> => unstored ?? SecureStore.getItemAsync(KEY),
  /** Null removes them. */
  async set(text: string | null): Promise<void> {
    unstored = text ?? undefined;
    if (text === null) return SecureStore.deleteItemAsync(KEY);
    const store = async () => {
      await SecureStore.setItemAsync(KEY, text, WHILE_LOCKED);
      if (unstored === text) unstored = undefined;
    };
    try {
      await store();
    } catch {
      await makeRoom();
      // The user may have signed out meanwhile.
      if (unstored === text) await store().catch(() => {});
    }
  },
};
