// By path: the package's main file brings along what only phones need.
import registerRootComponent from 'expo/build/launch/registerRootComponent.web';
import type { ComponentType } from 'react';

export function registerRoot(root: ComponentType, ready: Promise<unknown>): void {
  void ready.finally(() => registerRootComponent(root));
}
