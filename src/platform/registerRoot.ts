import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** Registers the app's root component. Only the browser waits for `ready`, which loads what the first screen needs. */
export function registerRoot(root: ComponentType, _ready: Promise<unknown>): void {
  registerRootComponent(root);
}
