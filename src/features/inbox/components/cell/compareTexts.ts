type Text = string | null | undefined;

/** Compares by character codes; missing texts come last. */
export function compareTexts(a: Text, b: Text): number {
  if (a === b) return 0;
  if (!a || !b) return Number(!a) - Number(!b);
  return a < b ? -1 : 1;
}
