/** What all lists contain, by id, as it stands in the first. */
export function getShared<Item extends { id: string }>([first = [], ...others]: Item[][]): Item[] {
  const ids = others.map((list) => new Set(list.map(({ id }) => id)));
  return first.filter(({ id }) => ids.every((known) => known.has(id)));
}
