import type { matchFuzzily } from './matchFuzzily';

/** 0 takes only exact matches, 1 everything. */
const THRESHOLD = 0.38;

let match: typeof matchFuzzily | undefined;

/**
 * Loads the search library. Screens with a search wait for it before they open, except the first screen: until the
 * library is there, `fuzzySearch` looks for the exact text.
 */
export async function loadFuzzySearch() {
  match = (await import('./matchFuzzily')).matchFuzzily;
}

/**
 * The items in which one of the fields matches the text, best match first.
 * An empty text returns all items in their order.
 */
export function fuzzySearch<Item>(
  items: readonly Item[],
  text: string,
  keys: (keyof Item & string)[],
  threshold = THRESHOLD,
): Item[] {
  // Phone keyboards add a space after a completed word.
  const wanted = text.trim();
  if (!wanted) return [...items];
  if (match) return match(items, wanted, keys, threshold);
  const isFound = (value: unknown) => `${value ?? ''}`.toLowerCase().includes(wanted.toLowerCase());
  return items.filter((item) => keys.some((key) => isFound(item[key])));
}

/** The rows of a tree that match the text, each below its folder. The best match and its folder come first. */
export function searchTree<Row extends { id: string; parentId?: string | null }>(
  rows: readonly Row[],
  text: string,
  key: keyof Row & string,
  threshold = THRESHOLD,
): Row[] {
  const byId = new Map(rows.map((row) => [row.id, row]));
  const top: Row[] = [];
  /** The listed rows, each with those below it. */
  const contents = new Map<Row, Row[]>();
  const list = (row: Row, place = top) => {
    if (contents.has(row)) return;
    contents.set(row, []);
    place.push(row);
  };
  for (const row of fuzzySearch(rows, text, [key], threshold)) {
    const folder = byId.get(row.parentId ?? '');
    if (folder && !contents.has(row)) list(folder);
    list(row, folder && contents.get(folder));
  }
  const flatten = (row: Row): Row[] => [row, ...(contents.get(row) ?? []).flatMap(flatten)];
  return top.flatMap(flatten);
}
