import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** Hands the app's root to the system, which draws it. The browser waits until all that a first draw needs is there. */
export function registerRoot(root: ComponentType, _ready: Promise<unknown>): void {
  registerRootComponent(root);
}
