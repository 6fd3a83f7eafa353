import * as SecureStore from 'expo-secure-store';
import type { credentialStore as onIOS } from './credentialStore';
import { makeRoom } from './makeRoom';
import { randomUUID } from './randomUUID';
import { openSharedStorage } from './sharedStorage';

const KEY = 'identity';
const SECRET_KEY = 'identity.secret';

let file: ReturnType<typeof openSharedStorage> | undefined;

const openWith = (encryptionKey: string) => {
  file = openSharedStorage(KEY, { encryptionKey, encryptionType: 'AES-256' });
  return file;
};

/** Returns nothing before the first sign-in, which creates the file. */
async function open() {
  if (file) return file;
  const secret = await SecureStore.getItemAsync(SECRET_KEY);
  return secret ? openWith(secret) : undefined;
}

async function create() {
  // Without its dashes the id has 32 characters, the length of the encryption key.
  const secret = randomUUID().replaceAll('-', '');
  await SecureStore.setItemAsync(SECRET_KEY, secret);
  return openWith(secret);
}

/**
 * The share target runs in its own process and also renews the session. With `SecureStore` alone, each process would
 * keep its own copy of the credentials, and one of them would hold a refresh token that is no longer valid. So the
 * credentials are in an encrypted file that both processes share, and `SecureStore` only holds its key.
 */
export const credentialStore: typeof onIOS = {
  get: async () => (await open())?.getString(KEY) ?? null,
  async set(text) {
    if (text === null) return (await open())?.remove(KEY);
    const storage = (await open()) ?? (await create());
    if (storage.set(KEY, text)) return;
    // Otherwise the user would be signed out at the next start: the refresh token stored before is used up.
    await makeRoom();
    // The user may have signed out meanwhile.
    if (storage.getString(KEY) === text) storage.set(KEY, text);
  },
};
