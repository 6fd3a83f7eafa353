import { type ComponentType, Suspense } from 'react';
import { lazyComponent } from '@/core/helpers/lazyComponent';

type Load<Props> = () => Promise<ComponentType<Props>>;

function withoutFallback<Props extends object>(Piece: ComponentType<Props>): ComponentType<Props> {
  return function FirstUse(props: Props) {
    return (
      <Suspense fallback={null}>
        <Piece {...props} />
      </Suspense>
    );
  };
}

/** Creates a component whose code is loaded when it is first rendered. Until then nothing is shown. */
export const onFirstUse = <Props extends object>(load: Load<Props>) => withoutFallback(lazyComponent(load).Component);

/** Loaded by `preloadScreens` together with the code of the screens. */
export const piecesOfScreens: (() => Promise<unknown>)[] = [];

/**
 * For parts of a screen, such as headers. Their code is also preloaded, so that they appear together with the screen,
 * even if the connection was lost.
 */
export function pieceOfScreen<Props extends object>(load: Load<Props>) {
  const { preload, Component } = lazyComponent(load);
  piecesOfScreens.push(preload);
  return withoutFallback(Component);
}
