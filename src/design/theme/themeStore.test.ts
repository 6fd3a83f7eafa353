/*
 * Checks the theme store through its public state and through the record it leaves in
 * `localStorage`. Each test loads a fresh copy of the store, because the store keeps its state in
 * the module and begins to restore as soon as it is loaded. Tests that depend on a stored record
 * therefore write it first, then load the store and wait for the restoring to end.
 */
import { createHash } from 'node:crypto';
import type { useThemeStore as Store } from './themeStore';

const KEY = 'corvaline-theme-with-system-preference';

/** Starts the app with a record that an earlier start has stored. */
function start(record?: object) {
  localStorage.clear();
  if (record) localStorage.setItem(KEY, JSON.stringify(record));
  // Without this, `require` would return the store of the previous test, with its state.
  jest.resetModules();
  return require('./themeStore') as { useThemeStore: typeof Store; themeRestored: Promise<void> };
}
const stored = (state: object, version = 4) => ({ state, version });

// A system without a preference (null) counts as light, as everything but "dark" does.
test.each([
  ['SYSTEM', 'dark', 'DARK'],
  ['SYSTEM', null, 'LIGHT'],
  ['DARK', 'light', 'DARK'],
  ['LIGHT', 'dark', 'LIGHT'],
] as const)('the scheme %s on a %s system results in %s', (scheme, system, key) => {
  const { useThemeStore } = start();
  useThemeStore.getState().setTheme(scheme, system);
  expect(useThemeStore.getState()).toMatchObject({
    key,
    scheme,
    isDarkMode: key === 'DARK',
    isSystemMode: scheme === 'SYSTEM',
  });
  // Read without waiting, so this also relies on the storage writing before `setTheme` returns.
  expect(JSON.parse(localStorage.getItem(KEY) ?? '')).toMatchObject(stored({ key, scheme }));
});

test('follows the system only with the scheme SYSTEM, and publishes only changes', () => {
  const { useThemeStore } = start();
  const { setTheme, sync } = useThemeStore.getState();
  setTheme('LIGHT', 'light');
  sync('dark');
  expect(useThemeStore.getState().key).toBe('LIGHT');
  setTheme('SYSTEM', 'light');
  // Subscribed only after `setTheme`, so that the one expected call comes from the first
  // `sync('dark')`. The second finds the key already DARK and publishes nothing.
  const listener = jest.fn();
  useThemeStore.subscribe(listener);
  sync('dark');
  sync('dark');
  expect(useThemeStore.getState().key).toBe('DARK');
  expect(listener).toHaveBeenCalledTimes(1);
});

test('stored tokens replace built-in ones, and invalid or missing ones keep the built-in value', async () => {
  // Three kinds of damage: `gray` has the wrong type, `lunar` is null instead of a table, and
  // `borders` is missing.
  const theme = { colors: { text: { primary: '#123456', gray: 7 }, lunar: null }, spacing: { md: 99 } };
  const { useThemeStore, themeRestored } = start(stored({ theme, scheme: 'LIGHT', key: 'LIGHT' }));
  await themeRestored;
  expect(useThemeStore.getState()).toMatchObject({
    key: 'LIGHT',
    isDarkMode: false,
    isSystemMode: false,
    theme: {
      colors: { text: { primary: '#123456', gray: '#98989C' }, lunar: { dark60: '#0D0E11' } },
      spacing: { md: 99 },
      borders: { xlg: 16 },
    },
  });
});

test.each([
  ['SYSTEM', 'LIGHT'],
  ['DARK', 'DARK'],
])('on a system that has become light since the last start, the scheme %s results in %s', async (scheme, key) => {
  // The stored key DARK stands for the system's last scheme. With SYSTEM the store starts dark
  // until `prepareDesign` syncs it to light; with DARK the sync changes nothing, and the record
  // stays as written here.
  const { useThemeStore } = start(stored({ scheme, key: 'DARK' }));
  await require('./prepareDesign').prepareDesign();
  expect(useThemeStore.getState()).toMatchObject({ key, scheme });
  expect(JSON.parse(localStorage.getItem(KEY) ?? '')).toMatchObject(stored({ key, scheme }));
});

test('a record from before a change of the tokens still has the user’s choice', async () => {
  // Version 3 is not the current one, so the stored 99 is ignored and `md` stays 16, while LIGHT
  // is kept.
  const { useThemeStore, themeRestored } = start(stored({ theme: { spacing: { md: 99 } }, scheme: 'LIGHT' }, 3));
  await themeRestored;
  expect(useThemeStore.getState()).toMatchObject({ key: 'LIGHT', scheme: 'LIGHT', theme: { spacing: { md: 16 } } });
});

test('uses the default theme if the stored record is unreadable', async () => {
  // Written directly, since `start` would turn any record into valid JSON.
  localStorage.setItem(KEY, 'no JSON {');
  jest.resetModules();
  const { useThemeStore, themeRestored } = require('./themeStore');
  await themeRestored;
  expect(useThemeStore.getState()).toMatchObject({ key: 'DARK', scheme: 'SYSTEM' });
});

test('a changed token comes with a new version', () => {
  const { useThemeStore } = start();
  // The store writes its record only on a change, so a choice is needed to get the tokens into the
  // storage.
  useThemeStore.getState().setTheme('DARK', 'dark');
  const { state, version } = JSON.parse(localStorage.getItem(KEY) ?? '');
  // The hash covers the JSON text, so it also changes when tokens are merely reordered, added or
  // removed.
  const tokens = createHash('sha256').update(JSON.stringify(state.theme)).digest('hex').slice(0, 8);
  // Devices keep the tokens that they have stored with this version. If you have changed one, raise `VERSION` in
  // `themeStore.ts`, and write both values here.
  expect({ tokens, version }).toEqual({ tokens: 'bbb2fedb', version: 4 });
});
