/**
 * Merges the text typed here with the platform's draft (`stored`). `base` is the text that both had when they last
 * agreed. If only one side has changed since, its text is taken. If both have, the result contains both texts.
 */
export function mergeDraft(typed: string, base: string, stored: string): string {
  if (stored === base || typed === stored) return typed;
  if (typed === base) return stored;
  if (typed.startsWith(stored)) return typed;
  return stored.startsWith(typed) ? stored : `${stored}\n${typed}`;
}
