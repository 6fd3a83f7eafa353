/*
 * Checks which query results survive a restart of the app, when they count as outdated and when
 * they are dropped. The tests first fill the cache and wait until the device's storage holds the
 * result, because writes run in the background. A second call of `start` then plays the restart,
 * with new modules and the same storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react';

/**
 * Has to equal `STORAGE_KEY` in `persistedQueries`, which is not exported.
 */
const KEY = 'corvaline-query-cache';
const DAY = 24 * 60 * 60 * 1000;

/**
 * Only the middle part of the token is filled, as `sub` is all that tells one user from another
 * here.
 */
const signIn = (sub: string) =>
  localStorage.setItem('corvaline.identity', JSON.stringify({ idToken: `.${btoa(JSON.stringify({ sub }))}.` }));

/** Starts the app anew: all modules are loaded again, only the device's storage is kept. */
async function start() {
  // Otherwise the imports would return the modules already loaded, with a full cache and `started`
  // set, and nothing would be read from storage.
  jest.resetModules();
  const { QUERY_CLIENT } = await import('./queryClient');
  const { restoreQueries, clearQueryCache } = await import('./persistedQueries');
  await restoreQueries();
  const load = (name: string, result: string, persist?: boolean) =>
    QUERY_CLIENT.fetchQuery({ queryKey: [name], queryFn: () => result, meta: { persist } });
  // No component watches these queries, so they are marked as outdated but not loaded again.
  const invalidate = (name: string) => QUERY_CLIENT.invalidateQueries({ queryKey: [name] });
  const queryFn = () => Promise.reject(new Error('Offline'));
  // Without `retry: false` the client's default rule would apply, and the test could wait for
  // repeats.
  const fail = (name: string) => QUERY_CLIENT.fetchQuery({ queryKey: [name], queryFn, retry: false }).catch(() => {});
  const isStale = (name: string) => QUERY_CLIENT.getQueryState([name])?.isInvalidated;
  const read = (name: string) => QUERY_CLIENT.getQueryData([name]);
  return { load, invalidate, fail, read, isStale, clearQueryCache };
}

const readStored = () => AsyncStorage.getItem(KEY);
const untilStored = (result: string) => waitFor(async () => expect(await readStored()).toContain(result));

async function startWithStoredResults() {
  await AsyncStorage.clear();
  signIn('ada');
  const app = await start();
  // Loaded first, so that it is already in the cache when the write for `user` chooses what to
  // store.
  await app.load('labels', 'labels loaded');
  await app.load('user', 'user loaded', true);
  await untilStored('user loaded');
  return app;
}

test('results marked with `persist` survive a restart, even if another query loads them without the mark', async () => {
  const app = await startWithStoredResults();
  // This load carries no mark, but the hash of the query is already in `persisted`, so the new
  // result is written too.
  await app.load('user', 'user loaded again');
  await untilStored('user loaded again');
  const next = await start();
  expect([next.read('user'), next.read('labels')]).toEqual(['user loaded again', undefined]);
});

test('old results are restored too, but count as outdated', async () => {
  await startWithStoredResults();
  const text = (await readStored()) ?? '';
  // Thirty days exceed the 24 hours of `FRESH_FOR`, so `read` sets `isInvalidated` and keeps the
  // data.
  await AsyncStorage.setItem(KEY, text.replace(/"dataUpdatedAt":\d+/, `"dataUpdatedAt":${Date.now() - 30 * DAY}`));
  const next = await start();
  expect([next.read('user'), next.isStale('user')]).toEqual(['user loaded', true]);
});

test('an invalidated result is stored as outdated, and stays stored if it cannot be loaded again', async () => {
  const app = await startWithStoredResults();
  await app.invalidate('user');
  await untilStored('"isInvalidated":true');
  await app.fail('user');
  // A failed load causes no write. This second result causes one, and it must still include
  // `user`, which has data although its last load failed.
  await app.load('workspaces', 'workspaces loaded', true);
  await untilStored('workspaces loaded');
  const next = await start();
  expect([next.read('user'), next.isStale('user')]).toEqual(['user loaded', true]);
});

test('`clearQueryCache` removes the stored results', async () => {
  const app = await startWithStoredResults();
  await app.clearQueryCache();
  // With an empty cache, `write` removes the key instead of storing an empty list.
  expect(await readStored()).toBeNull();
});

test('results of another user are not restored', async () => {
  await startWithStoredResults();
  signIn('bob');
  expect((await start()).read('user')).toBeUndefined();
});

// The first text is refused by comparing versions. The other two make `read` throw: the cut text
// is not valid JSON, and the object in place of the list has no `map`.
test.each<[string, (text: string) => string]>([
  ['of another version', (text) => text.replace(/"appVersion":"[^"]*"/, '"appVersion":"0.0.1"')],
  ['broken', (text) => text.slice(0, -5)],
  ['of another shape', (text) => text.replace(/"queries":.*/, '"queries":{}}')],
])('stored results are dropped if they are %s', async (_, spoil) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startWithStoredResults();
  await AsyncStorage.setItem(KEY, spoil((await readStored()) ?? ''));
  const next = await start();
  expect(next.read('user')).toBeUndefined();
  // `start` does not wait for the write that removes the key, so the test has to.
  await waitFor(async () => expect(await readStored()).toBeNull());
});
