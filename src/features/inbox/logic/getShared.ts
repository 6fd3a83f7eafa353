/** The items whose ids are in every list, taken from the first one. */
export function getShared<Item extends { id: string }>([first = [], ...others]: Item[][]): Item[] {
  const ids = others.map((list) => new Set(list.map(({ id }) => id)));
  return first.filter(({ id }) => ids.every((known) => known.has(id)));
}
