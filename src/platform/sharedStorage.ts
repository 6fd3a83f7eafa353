import { createMMKV } from 'react-native-mmkv';

/** Small values on this device. The share target has a process of its own, and reads and changes them as well. */
export const openSharedStorage = (id: string) => createMMKV({ id, mode: 'multi-process' });
