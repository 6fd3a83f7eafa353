const toLines = (text: string) => (text ? text.split('\n') : []);

/** Whether each line of `part` is in the text, which may have continued it. */
export function isContained(part: string, text: string) {
  const lines = toLines(text);
  return toLines(part).every((line) => lines.some((other) => other.startsWith(line)));
}

/**
 * Merges the text typed here with the platform's draft, or with what another browser tab has stored (`stored`). `base`
 * is the text that both had when they last agreed. If only one side has changed since, its text is taken. If both have,
 * each line follows the side that has changed it, and new lines of both sides are kept. A line that one side has only
 * continued comes once: two tabs merge the same text again and again, which would grow with each time.
 */
export function mergeDraft(typed: string, base: string, stored: string): string {
  if (stored === base || typed === stored) return typed;
  if (typed === base) return stored;

  const [here, before, there] = [toLines(typed), toLines(base), toLines(stored)];
  const isGone = (line: string) => before.includes(line) && !here.includes(line);
  const isThere = (line: string) =>
    there.some((other) => !isGone(other) && (line ? other.startsWith(line) : other === ''));
  const added = here.filter((line) => !before.includes(line) && !isThere(line));
  const place = there.findIndex(isGone);
  const merged = there.map((line) => {
    if (isGone(line)) return undefined;
    const longer = line && !here.includes(line) ? added.findIndex((other) => other.startsWith(line)) : -1;
    return longer < 0 ? line : added.splice(longer, 1)[0];
  });
  merged.splice(place < 0 ? merged.length : place, 0, ...added);
  return merged.filter((line) => line !== undefined).join('\n');
}
