import { createMMKV } from 'react-native-mmkv';

/** Storage for small values. The share target runs in its own process and reads and changes them too. */
export function openSharedStorage(id: string) {
  try {
    return createMMKV({ id, mode: 'multi-process' });
  } catch {
    // An iOS build that was signed without the app group has no folder to share, and modules open storage while they
    // load, so the app would not start. An empty path stands for the app's own folder; then only sharing is missing.
    return createMMKV({ id, mode: 'multi-process', path: '' });
  }
}
