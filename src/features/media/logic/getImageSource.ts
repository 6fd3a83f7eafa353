import type { ImageSource } from 'expo-image';

type Address = string | null;
type Sources = { url?: Address; thumbnail?: Address; blurhash?: Address };

export const THUMBNAIL_PREFIX = '_thumbnail';

/** A picture and its thumbnail lie in the cache under different keys. */
export function getImageCacheKey(id?: string, { url, thumbnail }: Sources = {}) {
  if (!id) return undefined;
  if (url) return id;
  return thumbnail ? id + THUMBNAIL_PREFIX : undefined;
}

/** What the cached image view loads, and what it shows until then. */
export function getImageSource(id?: string, { url, thumbnail, blurhash }: Sources = {}) {
  const source: ImageSource = {
    uri: url || thumbnail || undefined,
    cacheKey: getImageCacheKey(id, { url, thumbnail }),
  };
  const placeholder: ImageSource = blurhash
    ? { blurhash }
    : { uri: thumbnail || undefined, cacheKey: getImageCacheKey(id, { thumbnail }) };
  return { source, placeholder };
}
