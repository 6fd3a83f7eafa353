type Text = string | null | undefined;

/** By character codes, whatever has no text last. */
export function compareTexts(a: Text, b: Text): number {
  if (a === b) return 0;
  if (!a || !b) return Number(!a) - Number(!b);
  return a < b ? -1 : 1;
}
