import { screen } from '@testing-library/react-native';
import { openApp, press, settle, signIn } from './openApp';
import { sandbox } from './outside';
import { answers, secureStore } from './phone';
import { onAndroid, onIOS } from './systemTests';

jest.mock('react-native-mmkv', () => {
  const real = jest.requireActual('react-native-mmkv');
  // All processes of a phone read the same files.
  const phone = globalThis as { files?: Map<string, object> };
  phone.files ??= new Map();
  const { files } = phone;
  const createMMKV = (settings: { id: string }) => {
    const file = files.get(settings.id) ?? real.createMMKV(settings);
    files.set(settings.id, file);
    return file;
  };
  return { ...real, createMMKV };
});

/** Renews the session in another process, whose changes of the protected storage the main app does not see. */
async function renewInShareTarget() {
  sandbox.control.revokeRefreshTokens();
  sandbox.control.expireTokens();
  const tokens = await sandbox.control.signIn({ clientId: 'corvaline-app' });
  const { setValueWithKeyAsync } = answers;
  Object.assign(answers, { setValueWithKeyAsync: async () => {} });
  await jest.isolateModulesAsync(async () => {
    const { credentialStore } = require('@/platform/credentialStore');
    const renewed = {
      ...JSON.parse(await credentialStore.get()),
      idToken: tokens.id_token,
      refreshToken: tokens.refresh_token,
    };
    await credentialStore.set(JSON.stringify(renewed));
  });
  Object.assign(answers, { setValueWithKeyAsync });
}

/** Runs the work while iOS refuses to store items in its protected storage that it may not use while locked. */
async function whileLocked<Result>(work: () => Promise<Result>) {
  const write = answers.setValueWithKeyAsync as (text: string, key: string) => Promise<void>;
  const refuseSome = async (text: string, key: string, { keychainAccessible }: { keychainAccessible?: number }) => {
    if (keychainAccessible !== secureStore.AFTER_FIRST_UNLOCK) throw new Error('The phone is locked');
    return write(text, key);
  };
  Object.assign(answers, { setValueWithKeyAsync: refuseSome });
  try {
    return await work();
  } finally {
    Object.assign(answers, { setValueWithKeyAsync: write });
  }
}

onAndroid('a session that is renewed while the phone has no space left is not lost', async () => {
  const { identity } = require('@/platform/identity');
  const { credentialStore } = require('@/platform/credentialStore');
  const tokens = await sandbox.control.signIn({ clientId: 'corvaline-app' });
  await credentialStore.set(JSON.stringify({ idToken: tokens.id_token, refreshToken: tokens.refresh_token }));
  const { files } = globalThis as unknown as { files: Map<string, { set: () => void }> };
  const file = files.get('identity');
  if (!file) throw new Error('The credentials are not in their file');
  const write = jest.spyOn(file, 'set').mockImplementation(() => {
    throw new Error('Failed to set value');
  });
  const renewed = await identity.getCredentials(true);
  expect(JSON.parse(await credentialStore.get())).toEqual(renewed);
  write.mockRestore();
  await credentialStore.set(null);
});

onIOS('a session that was removed while the phone could not store it does not come back', async () => {
  const { credentialStore } = require('@/platform/credentialStore');
  const { setValueWithKeyAsync } = answers;
  const attempt = Promise.withResolvers<void>();
  Object.assign(answers, { setValueWithKeyAsync: () => attempt.promise });
  const storing = credentialStore.set('{}');
  await credentialStore.set(null);
  attempt.reject(new Error('No space left on device'));
  await storing;
  Object.assign(answers, { setValueWithKeyAsync });
  expect(await credentialStore.get()).toBeNull();
});

test('for a renewed session the phone makes room, so that nobody is signed out at the next start', async () => {
  const { identity } = require('@/platform/identity');
  await identity.authorize();
  const { files } = globalThis as unknown as { files: Map<string, { set: () => void; getString: jest.Mock }> };
  // Only Android keeps the credentials in a file.
  const file = files.get('identity');
  let isFull = true;
  const ifPossible =
    (store: unknown) =>
    (...values: never[]) => {
      if (isFull) throw new Error('No space left on device');
      return (store as (...values: never[]) => unknown)(...values);
    };
  if (file) file.set = ifPossible(file.set);
  const clearDiskCache = () => {
    isFull = false;
  };
  Object.assign(answers, { clearDiskCache, setValueWithKeyAsync: ifPossible(answers.setValueWithKeyAsync) });

  const renewed = await identity.getCredentials(true);
  // `credentialStore.get` would also return what could not be stored.
  const stored = file ? file.getString('identity') : await answers.getValueWithKeyAsync?.('identity' as never);
  expect(JSON.parse(stored as string)).toEqual(renewed);
  await identity.clear();
});

// On iOS only the main app renews the session.

onAndroid(
  'the main app uses a session that the share target has renewed',
  async () => {
    openApp();
    await signIn();
    await settle();
    await renewInShareTarget();
    await press('Dilara Arslan');
    await settle();
    await screen.findByPlaceholderText(/Hi Dilara/);
    expect(screen.queryByText('Log in')).toBeNull();
  },
  60_000,
);

onIOS('a session that is renewed while the phone is locked is not lost', async () => {
  const { identity } = require('@/platform/identity');
  await identity.authorize();
  const renewed = await whileLocked(() => identity.getCredentials(true));
  // `credentialStore.get` would also return what could not be stored.
  const stored = await answers.getValueWithKeyAsync?.('identity' as never);
  expect(JSON.parse(stored as string)).toEqual(renewed);
});
