import type { CacheOption } from '../createHttpClient';

/** Keeps the answer for `ttl` milliseconds unless the caller asks for something else. */
export const cacheFor = (ttl: number, wanted?: CacheOption): CacheOption =>
  wanted === false ? false : { ttl, ...wanted };

/** Loads from the platform and keeps no answer. Unlike `false`, this also removes an older one from the cache. */
export const PAST_THE_CACHE = { override: true, ttl: 0 } satisfies CacheOption;
