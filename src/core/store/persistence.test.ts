/*
 * Plays several starts of the app that share nothing but the device's storage. `start` loads fresh
 * modules, puts two small slices into the store, waits until `persistence.ts` has restored them,
 * and returns functions that change or read this one run. Typically a test changes the state, lets
 * `written` pass and calls `start` again to see what came back. Earlier runs stay alive and can
 * still write to the same storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sleep } from '../helpers/sleep';

type Entries = Record<string, unknown>;

/** Starts the app anew: all modules are loaded again, only the device's storage is kept. */
async function start(repair?: () => Promise<object>) {
  jest.resetModules();
  const { root, store } = await import('./store');
  const { logout } = await import('./lifecycle');
  await import('./account/account');
  const { getUserProfile } = await import('./account/actions');
  // These slices must be in the store before `./persistence` is imported. The import starts
  // `restore`, which takes their initial values as the structure that stored ones need.
  const [drafts, waves] = ['chatsDraft', 'waves'].map((name) =>
    createSlice({
      name,
      initialState: { byId: {} as Entries },
      reducers: {
        add: ({ byId }, { payload }: PayloadAction<Entries>) => {
          Object.assign(byId, payload);
        },
      },
    }),
  );
  if (!drafts || !waves) throw new Error();
  drafts.injectInto(root);
  waves.injectInto(root);

  const { persistor, repairs } = await import('./persistence');
  // Still in time, since `restore` turns to `repairs` only after it has read both records.
  if (repair) repairs.chatsDraft = repair;
  expect(persistor.getSnapshot()).toBe(false);
  await persistor.whenRestored;
  expect(persistor.getSnapshot()).toBe(true);

  const profile = { id: 'ada', workspace: { id: 'acme' } } as never;
  return {
    write: (payload: Entries) => store.dispatch(drafts.actions.add(payload)),
    record: (payload: Entries) => store.dispatch(waves.actions.add(payload)),
    signIn: () => store.dispatch(getUserProfile.fulfilled(profile, '', undefined)),
    signOut: () => store.dispatch(logout()),
    getState: () => {
      const { account, ...slices } = store.getState();
      const { chatsDraft, waves } = slices as unknown as Record<'chatsDraft' | 'waves', { byId: Entries }>;
      return { drafts: chatsDraft.byId, waves: waves.byId, user: account.user?.id, workspace: account.workspace };
    },
  };
}

/** The state is stored in the next turns of the event loop. Nothing else tells when that is done. */
const written = () => sleep(10);

/** Like a device without space. */
function refuse() {
  throw new Error('No space');
}

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('restores drafts, waveforms and the user after a restart, but not the workspace', async () => {
  const before = await start();
  before.signIn();
  before.write({ a: 'Dear' });
  before.record({ b: [1, 2] });
  before.write({ c: 'Hel' });
  // However many writes these changes cause, the last one stores 'Hello', because `write` repeats
  // until `hasChanged` finds nothing new.
  before.write({ c: 'Hello' });
  await written();

  const after = await start();
  expect(after.getState()).toEqual({
    drafts: { a: 'Dear', c: 'Hello' },
    waves: { b: [1, 2] },
    user: 'ada',
    workspace: undefined,
  });

  await after.signOut();
  await written();
  expect((await start()).getState()).toMatchObject({ drafts: { a: 'Dear' }, waves: { b: [1, 2] }, user: undefined });
});

test('the share target leaves the drafts of the main app alone', async () => {
  const target = await start();
  // This import still gets the module that `target` uses. Only the next `start` resets the
  // modules, so `app` has a flag of its own.
  (await import('../session/shareMode')).setIsShare(true);
  const app = await start();
  app.write({ a: 'Dear' });
  await written();
  // Waveforms share a record with the drafts. The target's state has no drafts, so writing it
  // would remove 'Dear'.
  target.record({ b: [1, 2] });
  await written();
  expect((await start()).getState().drafts).toEqual({ a: 'Dear' });
});

test('removes the user at the sign-out even from a device without space', async () => {
  const app = await start();
  app.signIn();
  await written();
  // Each `setItem` fails from here on. Without a user the account's record has no parts, so
  // `write` calls `removeItem` instead, which needs no space.
  const space = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(refuse);
  await app.signOut();
  await written();
  space.mockRestore();
  expect(await AsyncStorage.getItem('account')).toBeNull();
});

test('stores a draft later if the device has no space at first', async () => {
  const app = await start();
  jest.useFakeTimers();
  const space = jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(refuse);
  app.write({ a: 'Dear' });
  // The refused write sets a timer for `REPEAT_AFTER`, which is 10,000 ms. When it ends, `written`
  // goes back to `base`, so that `hasChanged` notices the draft again.
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  space.mockRestore();
  expect((await start()).getState().drafts).toEqual({ a: 'Dear' });
});

test('starts with the stored drafts if their repair fails', async () => {
  const before = await start();
  before.write({ a: 'Dear' });
  await written();
  // `restore` catches this rejection and keeps the slice as it was read. Otherwise `whenRestored`
  // would reject, and `start` with it.
  const after = await start(() => Promise.reject(new Error('No files')));
  expect(after.getState().drafts).toEqual({ a: 'Dear' });
});

// `readRecord` turns these down in different places: `JSON.parse` throws, version 1 is not 2,
// `isAlike` refuses a text as `byId` and a list as `waves`, and `null` is no record.
test.each([
  ['cut off', '{"version":2,"chatsDraft":{"byId"'],
  ['of another version', '{"version":1,"chatsDraft":{"byId":{"a":"Dear"}}}'],
  ['of another shape', '{"version":2,"chatsDraft":{"byId":"Dear"},"waves":[]}'],
  ['no record', 'null'],
])('starts without data, and can store new data, if the stored record is %s', async (_, text) => {
  await AsyncStorage.setItem('primary', text);
  // Version 1 is the right one for this record, so there the second text fails only because it has
  // no `user`.
  await AsyncStorage.setItem('account', text);
  const app = await start();
  expect(app.getState()).toEqual({ drafts: {}, waves: {}, user: undefined, workspace: undefined });

  app.write({ a: 'New' });
  await written();
  expect((await start()).getState().drafts).toEqual({ a: 'New' });
});
