import type { manifest as onPhones } from './manifest';

/** The build writes the configuration in place of this variable. */
export const manifest = (process.env.APP_MANIFEST ?? {}) as typeof onPhones;
