import type { manifest as onPhones } from './manifest';

/** The bundler replaces this variable by the configuration as JSON. */
export const manifest: typeof onPhones = JSON.parse(process.env.APP_MANIFEST || '{}');
