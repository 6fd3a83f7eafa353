import Fuse from 'fuse.js';

/** 0 takes only exact matches, 1 everything. */
const THRESHOLD = 0.38;

/** What matches the text in one of the fields, best match first. An empty text keeps the whole list in its order. */
export function fuzzySearch<Item>(
  items: readonly Item[],
  text: string,
  keys: (keyof Item & string)[],
  threshold = THRESHOLD,
): Item[] {
  if (!text) return [...items];
  return new Fuse(items, { keys, threshold }).search(text).map(({ item }) => item);
}
