type Key = string | number;

/** Returns a new list in ascending order of the keys. Texts are compared by character codes. */
export function sortByKeys<Item>(items: readonly Item[], getKeys: (item: Item) => Key[]): Item[] {
  const keyed = items.map((item) => ({ item, keys: getKeys(item) }));
  keyed.sort((a, b) => {
    const at = a.keys.findIndex((key, index) => key !== b.keys[index]);
    if (at < 0) return 0;
    return (a.keys[at] as Key) < (b.keys[at] as Key) ? -1 : 1;
  });
  return keyed.map(({ item }) => item);
}
