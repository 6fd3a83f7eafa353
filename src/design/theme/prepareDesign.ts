/*
 * Prepares browser styles, fonts and theme once per start, and remembers both the running promise
 * and its completion.
 */
import { Appearance } from 'react-native';
import { installBrowserStyles } from '@/platform/browserStyles';
import { loadFonts } from '../text/loadFonts';
import { themeRestored, useThemeStore } from './themeStore';

let start: Promise<void> | undefined;
let isDone = false;

async function prepare() {
  installBrowserStyles();
  await Promise.all([loadFonts(), themeRestored]);
  useThemeStore.getState().sync(Appearance.getColorScheme());
  isDone = true;
}

/** Resolves when fonts and theme are known. */
export function prepareDesign(): Promise<void> {
  // Later callers share the first promise, so nothing is prepared twice.
  start ??= prepare();
  return start;
}

export const isDesignPrepared = () => isDone;
