/**
 * The text of a composer after the platform has told what it holds. `base`: what both had at last. Whoever has changed it
 * since is right; when both have, nothing that was typed on either side is lost.
 */
export function mergeDraft(typed: string, base: string, stored: string): string {
  if (stored === base || typed === stored) return typed;
  if (typed === base) return stored;
  if (typed.startsWith(stored)) return typed;
  return stored.startsWith(typed) ? stored : `${stored}\n${typed}`;
}
