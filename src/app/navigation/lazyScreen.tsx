import { type ComponentType, lazy } from 'react';
import { loadFuzzySearch } from '@/core/helpers/fuzzySearch';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { loadIcons } from '@/design/icons/Icon';
import { piecesOfScreens } from '@/design/shared/onFirstUse';

// biome-ignore lint/suspicious/noExplicitAny: screens read their parameters through the navigation hooks
type ScreenModule = { default: ComponentType<any> };
type Load = () => Promise<ScreenModule>;

const loaders: Load[] = [];

/**
 * Makes loaded code available to `React.lazy` without a promise. After a promise React
 * would first show the fallback, and keep it for 300 ms.
 */
const answerNow = (screen: ScreenModule) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else
  ({ then: (resolve: (screen: ScreenModule) => void) => resolve(screen) }) as Promise<ScreenModule>;

/** A screen whose code is loaded when it is first opened, unless `preloadScreens` has already done so. */
export function lazyScreen(load: Load) {
  let fetched: ScreenModule | undefined;
  const fetchOnce = async () => {
    if (!fetched) [fetched] = await Promise.all([load(), loadIcons(), loadFuzzySearch()]);
    return fetched;
  };
  loaders.push(fetchOnce);
  return lazy(() => (fetched ? answerNow(fetched) : loadPatiently(fetchOnce)));
}

/** Loads the code of all screens in the background, so that they open without delay. */
export async function preloadScreens() {
  for (const load of [...piecesOfScreens, ...loaders]) {
    try {
      await load();
    } catch {
      // Probably offline. `AppInner` calls this again when the network is back,
      // and a screen that is opened loads its own code.
      return;
    }
  }
}
