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
  const hasText = (value: unknown) => `${value ?? ''}`.toLowerCase().includes(wanted.toLowerCase());
  const exact = items.filter((item) => keys.some((key) => hasText(item[key])));
  // The library finds nothing that stands far behind the beginning of a long title.
  return match ? [...new Set([...match(items, wanted, keys, threshold), ...exact])] : exact;
}

/**
 * The rows of a tree that match the text, best match first, but each below its own folder. A folder that does not match
 * is shown too if a row directly in it does.
 */
export function searchTree<Row extends { id: string; parentId?: string | null }>(
  rows: readonly Row[],
  text: string,
  key: keyof Row & string,
  threshold = THRESHOLD,
): Row[] {
  const byId = new Map(rows.map((row) => [row.id, row]));
  const getFolder = ({ parentId }: Row) => byId.get(parentId ?? '');
  const matches = fuzzySearch(rows, text, [key], threshold);
  const shown = new Set(matches.flatMap((row) => [row, getFolder(row)]));
  const top: Row[] = [];
  /** The placed rows, each with those below it. */
  const contents = new Map<Row, Row[]>();
  const place = (row: Row) => {
    if (contents.has(row)) return;
    contents.set(row, []);
    const folder = getFolder(row);
    if (!folder || !shown.has(folder)) return void top.push(row);
    place(folder);
    contents.get(folder)?.push(row);
  };
  for (const row of matches) place(row);
  const flatten = (row: Row): Row[] => [row, ...(contents.get(row) ?? []).flatMap(flatten)];
  return top.flatMap(flatten);
}
