import { createMMKV } from 'react-native-mmkv';

/** Storage for small values. The share target runs in its own process and reads and changes them too. */
export const openSharedStorage = (id: string) => createMMKV({ id, mode: 'multi-process' });
