type Key = string | number;

/** A new list, ascending; texts by their character codes. What has equal keys keeps its order. */
export function sortByKeys<Item>(items: readonly Item[], getKeys: (item: Item) => Key[]): Item[] {
  const keyed = items.map((item) => ({ item, keys: getKeys(item) }));
  keyed.sort((a, b) => {
    const at = a.keys.findIndex((key, index) => key !== b.keys[index]);
    if (at < 0) return 0;
    return (a.keys[at] as Key) < (b.keys[at] as Key) ? -1 : 1;
  });
  return keyed.map(({ item }) => item);
}
