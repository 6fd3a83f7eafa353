import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'corvaline-query-cache';
const DAY = 24 * 60 * 60 * 1000;

const signIn = (sub: string) =>
  localStorage.setItem('corvaline.identity', JSON.stringify({ idToken: `.${btoa(JSON.stringify({ sub }))}.` }));

/** Starts the app anew: all modules are loaded again, only the device's storage is kept. */
async function start() {
  jest.resetModules();
  const { QUERY_CLIENT } = await import('./queryClient');
  const { restoreQueries, clearQueryCache } = await import('./persistedQueries');
  await restoreQueries();
  const load = (name: string, persist?: boolean) =>
    QUERY_CLIENT.fetchQuery({ queryKey: [name], queryFn: () => `${name} loaded`, meta: { persist } });
  const isStale = (name: string) => QUERY_CLIENT.getQueryState([name])?.isInvalidated;
  return { load, read: (name: string) => QUERY_CLIENT.getQueryData([name]), isStale, clearQueryCache };
}

/** Results are stored in the next turns of the event loop. Nothing else tells when that is done. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

async function startWithStoredResults() {
  await AsyncStorage.clear();
  signIn('ada');
  const app = await start();
  await app.load('user', true);
  await app.load('labels');
  await settle();
  return app;
}

test('results marked with `persist` survive a restart, even if another query loads them without the mark', async () => {
  const app = await startWithStoredResults();
  await app.load('user');
  await settle();
  const next = await start();
  expect([next.read('user'), next.read('labels')]).toEqual(['user loaded', undefined]);
});

test('old results are restored too, but count as outdated', async () => {
  await startWithStoredResults();
  const text = (await AsyncStorage.getItem(KEY)) ?? '';
  await AsyncStorage.setItem(KEY, text.replace(/"dataUpdatedAt":\d+/, `"dataUpdatedAt":${Date.now() - 30 * DAY}`));
  const next = await start();
  expect([next.read('user'), next.isStale('user')]).toEqual(['user loaded', true]);
});

test('`clearQueryCache` removes the stored results', async () => {
  const app = await startWithStoredResults();
  await app.clearQueryCache();
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});

test('results of another user are not restored', async () => {
  await startWithStoredResults();
  signIn('bob');
  expect((await start()).read('user')).toBeUndefined();
});

test.each<[string, (text: string) => string]>([
  ['of another version', (text) => text.replace(/"appVersion":"[^"]*"/, '"appVersion":"0.0.1"')],
  ['broken', (text) => text.slice(0, -5)],
  ['of another shape', (text) => text.replace(/"queries":.*/, '"queries":{}}')],
])('stored results are dropped if they are %s', async (_, spoil) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startWithStoredResults();
  await AsyncStorage.setItem(KEY, spoil((await AsyncStorage.getItem(KEY)) ?? ''));
  const next = await start();
  expect(next.read('user')).toBeUndefined();
  await settle();
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});
