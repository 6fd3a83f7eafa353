import type { matchFuzzily } from './matchFuzzily';

/** 0 takes only exact matches, 1 everything. */
const THRESHOLD = 0.38;

let match: typeof matchFuzzily | undefined;

/** Screens that load late wait for it. The first one, which searches nothing by itself, starts without. */
export async function loadFuzzySearch() {
  match = (await import('./matchFuzzily')).matchFuzzily;
}

/** What matches the text in one of the fields, best match first. An empty text keeps the whole list in its order. */
export function fuzzySearch<Item>(
  items: readonly Item[],
  text: string,
  keys: (keyof Item & string)[],
  threshold = THRESHOLD,
): Item[] {
  if (!text) return [...items];
  if (match) return match(items, text, keys, threshold);
  const isFound = (value: unknown) => `${value}`.toLowerCase().includes(text.toLowerCase());
  return items.filter((item) => keys.some((key) => isFound(item[key])));
}
