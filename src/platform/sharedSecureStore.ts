import * as SecureStore from 'expo-secure-store';
import { settings } from './settings';
import { WHILE_LOCKED } from './whileLocked';

const getOptions = () => ({ ...WHILE_LOCKED, accessGroup: settings.APP_GROUP_IDENTIFIER || undefined });

/** Protected storage shared by the main app and its share extension. */
export const sharedSecureStore = {
  async get(key: string): Promise<string | null> {
    return SecureStore.getItemAsync(key, getOptions());
  },
  /** Null removes the item. */
  async set(key: string, text: string | null): Promise<void> {
    if (text === null) await SecureStore.deleteItemAsync(key, getOptions());
    else await SecureStore.setItemAsync(key, text, getOptions());
  },
};
