import { type ComponentType, lazy } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: screens read their parameters through the navigation hooks
type ScreenModule = { default: ComponentType<any> };

const loaders: (() => Promise<ScreenModule>)[] = [];

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen(load: () => Promise<ScreenModule>) {
  loaders.push(load);
  return lazy(load);
}

/** Fetches the code of all screens while nothing else happens, so that opening one shows no gap. */
export async function preloadScreens() {
  for (const load of loaders) {
    try {
      await load();
    } catch {
      // Offline. The screen asks again when it is opened.
      return;
    }
  }
}
