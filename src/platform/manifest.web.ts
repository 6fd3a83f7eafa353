import type { manifest as onPhones } from './manifest';

/** The build writes the configuration in place of this variable, as text. */
export const manifest: typeof onPhones = JSON.parse(process.env.APP_MANIFEST || '{}');
