import type { CacheOption } from '../createHttpClient';

/** Keeps the answer for `ttl` milliseconds unless the caller asks for something else. */
export const cacheFor = (ttl: number, wanted?: CacheOption): CacheOption =>
  wanted === false ? false : { ttl, ...wanted };
