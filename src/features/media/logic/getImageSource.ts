import type { ImageSource } from 'expo-image';

type Address = string | null;
type Sources = { url?: Address; thumbnail?: Address; blurhash?: Address };

/** Follows the id in the cache key of a thumbnail. */
const THUMBNAIL_PREFIX = '_thumbnail';

/** The cache key of a picture, or another one for its thumbnail. */
function getImageCacheKey(id: string | undefined, { url, thumbnail }: Sources) {
  if (!id) return undefined;
  if (url) return id;
  return thumbnail ? id + THUMBNAIL_PREFIX : undefined;
}

/** The source of a picture and its placeholder, for the cached image view. */
export function getImageSource(id: string | undefined, { url, thumbnail, blurhash }: Sources) {
  const source: ImageSource = {
    uri: url || thumbnail || undefined,
    cacheKey: getImageCacheKey(id, { url, thumbnail }),
  };
  const placeholder: ImageSource = blurhash
    ? { blurhash }
    : { uri: thumbnail || undefined, cacheKey: getImageCacheKey(id, { thumbnail }) };
  return { source, placeholder };
}
