import Fuse from 'fuse.js';

/** Best match first. */
export const matchFuzzily = <Item>(
  items: readonly Item[],
  text: string,
  keys: (keyof Item & string)[],
  threshold: number,
): Item[] => new Fuse(items, { keys, threshold }).search(text).map(({ item }) => item);
