import { type ComponentType, lazy } from 'react';
import { loadPatiently } from './loadPatiently';

type Loaded<Props> = { default: ComponentType<Props> };

/**
 * Makes loaded code available to `React.lazy` without a promise. After a promise React would first show the fallback,
 * and keep it for 300 ms.
 */
const answerNow = <Props>(loaded: Loaded<Props>) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else
  ({ then: (resolve: (loaded: Loaded<Props>) => void) => resolve(loaded) }) as Promise<Loaded<Props>>;

/** A component whose code is loaded when it is first drawn, unless `preload` has already done so. */
export function lazyComponent<Props>(load: () => Promise<ComponentType<Props>>) {
  let loaded: Loaded<Props> | undefined;
  const preload = async () => {
    loaded ??= { default: await load() };
    return loaded;
  };
  return { preload, Component: lazy(() => (loaded ? answerNow(loaded) : loadPatiently(preload))) };
}
