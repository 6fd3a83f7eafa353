import type { CacheOption } from '../createHttpClient';

/** Keeps an answer for so many milliseconds, unless the caller wants it otherwise. */
export const cacheFor = (ttl: number, wanted?: CacheOption): CacheOption =>
  wanted === false ? false : { ttl, ...wanted };
