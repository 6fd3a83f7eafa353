type Text = string | null | undefined;

/** Compares by character codes, so that the order is the same in every language. Missing texts come last. */
export function compareTexts(a: Text, b: Text): number {
  if (a === b) return 0;
  if (!a || !b) return Number(!a) - Number(!b);
  return a < b ? -1 : 1;
}

/** Sorts records by their names, like `compareTexts`. */
export const byName = (a: { name?: Text }, b: { name?: Text }) => compareTexts(a.name, b.name);
