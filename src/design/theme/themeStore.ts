import AsyncStorage from '@react-native-async-storage/async-storage';
import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/createListeners';
import { mergeTokens } from './mergeTokens';
import { type SystemScheme, type ThemeKey, type ThemeScheme, themes } from './themes';
import { type ThemeTokens, tokens } from './tokens';

type ThemeChoice = { isDarkMode: boolean; isSystemMode: boolean; key: ThemeKey; scheme: ThemeScheme };

type ThemeState = ThemeChoice & {
  theme: ThemeTokens;
  /** Stores the user's choice. With "SYSTEM", the system's colour scheme decides. */
  setTheme: (scheme: ThemeScheme, systemScheme?: SystemScheme) => void;
  /** Applies the system's colour scheme, unless the user has chosen a theme. */
  sync: (systemScheme?: SystemScheme) => void;
};

const STORAGE_KEY = 'corvaline-theme-with-system-preference';
/**
 * Raise it with every change of a token: the stored record contains all tokens, and they replace the built-in ones. From
 * an older record only the user's choice is taken.
 */
const VERSION = 4;

const resolve = (scheme: ThemeScheme, system: SystemScheme): ThemeChoice => {
  const systemKey = system === 'dark' ? themes.dark : themes.light;
  const key = scheme === themes.system ? systemKey : scheme;
  return { key, scheme, isDarkMode: key === themes.dark, isSystemMode: scheme === themes.system };
};

const { subscribe, notify } = createListeners();

let state: ThemeState = {
  theme: tokens,
  isDarkMode: true,
  isSystemMode: true,
  key: themes.dark,
  scheme: themes.system,
  setTheme: (scheme, system) => change(resolve(scheme, system)),
  sync: (system) => {
    if (state.scheme !== themes.system) return;
    const next = resolve(themes.system, system);
    if (next.key !== state.key) change(next);
  },
};

function publish(next: Partial<ThemeState>) {
  state = { ...state, ...next };
  notify();
}

function change(next: ThemeChoice) {
  publish(next);
  const { theme, isDarkMode, isSystemMode, key, scheme } = state;
  const record = { state: { theme, isDarkMode, isSystemMode, key, scheme }, version: VERSION };
  AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(record)).catch(() => {
    // The choice is not stored, but it applies until the app is closed, so do not disturb the user.
  });
}

async function restore() {
  const text = await AsyncStorage.getItem(STORAGE_KEY);
  const record = text ? JSON.parse(text) : null;
  if (!record?.state) return;
  const theme = record.version === VERSION ? mergeTokens(tokens, record.state.theme) : tokens;
  const scheme = Object.values(themes).find((each) => each === record.state.scheme) ?? themes.system;
  const lastSystem = record.state.key === themes.dark ? 'dark' : 'light';
  publish({ theme, ...resolve(scheme, lastSystem) });
}

/**
 * Resolves when the stored choice has been applied. Drawing earlier may show the wrong theme for a moment, and
 * calling `setTheme` or `sync` earlier may lose the user's choice.
 */
export const themeRestored = restore().catch(() => {
  // An unreadable record counts as missing. The next choice overwrites it.
});

const getState = () => state;

export const useThemeStore = Object.assign(() => useSyncExternalStore(subscribe, getState), {
  getState,
  subscribe,
});
