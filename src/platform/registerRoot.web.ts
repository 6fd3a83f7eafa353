// Imported by its path, because the package's main file also loads code that only phones need.
import registerRootComponent from 'expo/build/launch/registerRootComponent.web';
import { type ComponentType, createElement } from 'react';

/** When phones start the app as a share target, they pass this property. In the browser it is in the address. */
const presentation = new URLSearchParams(location.search).get('presentation') ?? undefined;

export function registerRoot(root: ComponentType<{ presentation?: string }>, ready: Promise<unknown>): void {
  void ready.finally(() => registerRootComponent(() => createElement(root, { presentation })));
}
