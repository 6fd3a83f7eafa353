import * as SecureStore from 'expo-secure-store';
import { WHILE_LOCKED } from './whileLocked';

const KEY = 'identity';

/** Keeps the credentials in the system's protected storage. */
export const credentialStore = {
  get: (): Promise<string | null> => SecureStore.getItemAsync(KEY),
  /** Null removes them. */
  set: (text: string | null): Promise<void> =>
    text === null ? SecureStore.deleteItemAsync(KEY) : SecureStore.setItemAsync(KEY, text, WHILE_LOCKED),
};
