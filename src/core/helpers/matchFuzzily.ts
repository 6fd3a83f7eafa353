import Fuse, { type Expression } from 'fuse.js';

/** Best match first. Several words can be in different fields, such as a first and a last name. */
export const matchFuzzily = <Item>(
  items: readonly Item[],
  text: string,
  keys: (keyof Item & string)[],
  threshold: number,
): Item[] => {
  const inOneField = (part: string): Expression => ({ $or: keys.map((key) => ({ [key]: part })) });
  const words = text.split(/\s+/).filter(Boolean);
  const isOneField = words.length < 2 || keys.length < 2;
  const query = isOneField ? text : { $or: [inOneField(text), { $and: words.map(inOneField) }] };
  return new Fuse(items, { keys, threshold }).search(query).map(({ item }) => item);
};
