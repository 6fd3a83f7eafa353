import { registerRootComponent } from 'expo';

/** Hands the app's root to the system, which draws it. */
export const registerRoot = registerRootComponent;
