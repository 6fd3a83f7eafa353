import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { credentialStore as onIOS } from './credentialStore';

const KEY = 'identity';
const SECRET_KEY = 'identity.secret';

let file: MMKV | undefined;

const openWith = (encryptionKey: string) => {
  file = createMMKV({ id: KEY, mode: 'multi-process', encryptionKey, encryptionType: 'AES-256' });
  return file;
};

async function open() {
  const secret = file ? null : await SecureStore.getItemAsync(SECRET_KEY);
  return secret ? openWith(secret) : file;
}

async function create() {
  // Without dashes it has the 32 characters that the encryption takes.
  const secret = randomUUID().replaceAll('-', '');
  await SecureStore.setItemAsync(SECRET_KEY, secret);
  return openWith(secret);
}

/**
 * The share target renews the session in a process of its own. The system's protected storage gives each process a copy,
 * in which the other one would find a refresh token that is used up: so it only keeps the secret of a file that both share.
 */
export const credentialStore: typeof onIOS = {
  get: async () => (await open())?.getString(KEY) ?? null,
  async set(text) {
    if (text === null) (await open())?.remove(KEY);
    else ((await open()) ?? (await create())).set(KEY, text);
  },
};
