import type { ComponentType } from 'react';
import { loadFuzzySearch } from '@/core/helpers/fuzzySearch';
import { lazyComponent } from '@/core/helpers/lazyComponent';
import { loadIcons } from '@/design/icons/Icon';
import { piecesOfScreens } from '@/design/shared/onFirstUse';

const loaders: (() => Promise<unknown>)[] = [];

/**
 * A screen whose code is loaded when it is first opened, unless `preloadScreens` has already done so. The icons and the
 * search library come with it, because screens use them without waiting.
 */
export function lazyScreen<Props>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const { preload, Component } = lazyComponent(async () => {
    const [screen] = await Promise.all([load(), loadIcons(), loadFuzzySearch()]);
    return screen.default;
  });
  loaders.push(preload);
  return Component;
}

/** Loads the code of all screens in the background, so that they open without delay. */
export async function preloadScreens() {
  try {
    for (const load of [...piecesOfScreens, ...loaders]) await load();
    // By now the other screens have added their pieces too.
    for (const load of piecesOfScreens) await load();
  } catch {
    // Probably offline. `AppInner` calls this again when the network is back,
    // and a screen that is opened loads its own code.
  }
}
