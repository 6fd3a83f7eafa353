import { type Configuration, createMMKV } from 'react-native-mmkv';
import { createListeners } from './createListeners';

type Encryption = Pick<Configuration, 'encryptionKey' | 'encryptionType'>;

function open(id: string, encryption?: Encryption) {
  const settings: Configuration = { id, mode: 'multi-process', ...encryption };
  try {
    return createMMKV(settings);
  } catch {
    // An iOS build that was signed without the app group has no folder to share, and modules open storage while they
    // load, so the app would not start. An empty path stands for the app's own folder; then only sharing is missing.
    return createMMKV({ ...settings, path: '' });
  }
}

/** Storage for small values. The share target runs in its own process and reads and changes them too. */
export function openSharedStorage(id: string, encryption?: Encryption) {
  const storage = open(id, encryption);
  /** Values for which the device has no space. They apply until the app is closed. */
  const unstored = new Map<string, string>();
  const { subscribe, notify } = createListeners();

  return {
    getString: (key: string) => unstored.get(key) ?? storage.getString(key),
    /** Returns whether the value will outlast the app. */
    set(key: string, text: string): boolean {
      unstored.delete(key);
      try {
        storage.set(key, text);
        return true;
      } catch {
        unstored.set(key, text);
        notify();
        return false;
      }
    },
    remove(key: string) {
      storage.remove(key);
      if (unstored.delete(key)) notify();
    },
    subscribe(listener: () => void) {
      const stop = subscribe(listener);
      const subscription = storage.addOnValueChangedListener(listener);
      return () => {
        stop();
        subscription.remove();
      };
    },
  };
}
