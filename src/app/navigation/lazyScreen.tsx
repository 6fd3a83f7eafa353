import { type ComponentType, lazy } from 'react';
import { loadFuzzySearch } from '@/core/helpers/fuzzySearch';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { loadIcons } from '@/design/icons/Icon';
import { piecesOfScreens } from '@/design/shared/onFirstUse';

// biome-ignore lint/suspicious/noExplicitAny: screens read their parameters through the navigation hooks
type ScreenModule = { default: ComponentType<any> };
type Load = () => Promise<ScreenModule>;

const loaders: Load[] = [];

/** Answers at once, which a promise never does: React then shows no fallback, and that would stay for 300 ms. */
const answerNow = (screen: ScreenModule) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else
  ({ then: (resolve: (screen: ScreenModule) => void) => resolve(screen) }) as Promise<ScreenModule>;

/** A screen whose code is fetched when it is first opened, unless it is there already. */
export function lazyScreen(load: Load) {
  let fetched: ScreenModule | undefined;
  const fetchOnce = async () => {
    if (!fetched) [fetched] = await Promise.all([load(), loadIcons(), loadFuzzySearch()]);
    return fetched;
  };
  loaders.push(fetchOnce);
  return lazy(() => (fetched ? answerNow(fetched) : loadPatiently(fetchOnce)));
}

/** Fetches the code of all screens while nothing else happens, so that opening one shows no gap. */
export async function preloadScreens() {
  for (const load of [...piecesOfScreens, ...loaders]) {
    try {
      await load();
    } catch {
      // Offline. `AppInner` calls again, and so does a screen that is opened.
      return;
    }
  }
}
