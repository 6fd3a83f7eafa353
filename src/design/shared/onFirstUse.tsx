import { type ComponentType, lazy, Suspense } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';

/** A component whose code is fetched when it is first drawn; until then its place stays empty. */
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

/** Fetched with the code of the screens, while nothing else happens. */
export const piecesOfScreens: (() => Promise<unknown>)[] = [];

/** For what shows with its screen, like a header: it stands there at once, also when the connection is lost by then. */
export function pieceOfScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  piecesOfScreens.push(load);
  return onFirstUse(load);
}
