import { type ComponentType, lazy, Suspense } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';

/** Creates a component whose code is loaded when it is first rendered. Until then nothing is shown. */
export function onFirstUse<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const Piece = lazy(async () => ({ default: await loadPatiently(load) }));
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each entry of a table, never while drawing
  return function FirstUse(props: Props) {
    return (
      <Suspense fallback={null}>
        <Piece {...props} />
      </Suspense>
    );
  };
}

/** Loaded by `preloadScreens` together with the code of the screens. */
export const piecesOfScreens: (() => Promise<unknown>)[] = [];

/**
 * For parts of a screen, such as headers. Their code is also preloaded, so that they appear together with the screen,
 * even if the connection was lost.
 */
export function pieceOfScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  piecesOfScreens.push(load);
  return onFirstUse(load);
}
