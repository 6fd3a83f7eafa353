// By path: the package's main file brings along what only phones need.
import registerRootComponent from 'expo/build/launch/registerRootComponent.web';
import { type ComponentType, createElement } from 'react';

/** Phones say by a property that they start the app as their share target. Here the address says it. */
const presentation = new URLSearchParams(location.search).get('presentation') ?? undefined;

export function registerRoot(root: ComponentType<{ presentation?: string }>, ready: Promise<unknown>): void {
  void ready.finally(() => registerRootComponent(() => createElement(root, { presentation })));
}
