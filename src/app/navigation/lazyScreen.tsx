import { type ComponentType, lazy } from 'react';
import { sleep } from '@/core/helpers/sleep';

// biome-ignore lint/suspicious/noExplicitAny: screens read their parameters through the navigation hooks
type ScreenModule = { default: ComponentType<any> };
type Load = () => Promise<ScreenModule>;

const RETRY_AFTER = 2000;
const loaders: Load[] = [];

/** The browser may be offline at this moment, and a screen that has failed once would fail for ever. */
async function loadPatiently(load: Load): Promise<ScreenModule> {
  try {
    return await load();
  } catch {
    await sleep(RETRY_AFTER);
    return loadPatiently(load);
  }
}

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen(load: Load) {
  loaders.push(load);
  return lazy(() => loadPatiently(load));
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
