/** Equal lines get different numbers of line breaks at their ends, so that each of them counts. */
const toLines = (text: string) =>
  text === ''
    ? []
    : text.split('\n').map((line, index, all) => {
        const earlier = all.slice(0, index).filter((one) => one === line);
        return line + '\n'.repeat(earlier.length);
      });
const toText = (lines: readonly string[]) => lines.map((line) => line.replace(/\n+$/, '')).join('\n');

/** Whether a line was continued to the other one, or is the same. */
const isBeginning = (line: string, other: string) => line === other || (line.trim() !== '' && other.startsWith(line));

/**
 * Merges the text typed here with the platform's draft, or with what another browser tab has stored (`stored`). `base`
 * is the text that both had when they last agreed. If only one side has changed since, its text is taken. If both have,
 * removed lines go and new lines of both sides are kept. A new line that one side has only continued comes once: two
 * tabs merge the same text again and again, which would grow with each time.
 */
export function mergeDraft(typed: string, base: string, stored: string): string {
  if (stored === base || typed === stored) return typed;
  if (typed === base) return stored;

  const [here, before, there] = [toLines(typed), toLines(base), toLines(stored)];
  const isNew = (line: string) => !before.includes(line);
  const newThere = there.filter(isNew);
  const onlyThere = newThere.filter((line) => !here.includes(line));
  const merged = [...there];
  /** The index in `before` of the line that follows here. A new line goes in front of it. */
  let next = 0;
  for (const line of here) {
    if (!isNew(line)) {
      next = before.indexOf(line) + 1;
      continue;
    }
    // The other side has this line too, or has continued it. A longer line that stands here as well is another one.
    if (newThere.includes(line) || onlyThere.some((other) => isBeginning(line, other))) continue;
    const begun = merged.findIndex((other) => onlyThere.includes(other) && isBeginning(other, line));
    const following = merged.findIndex((other) => before.indexOf(other) >= next);
    if (begun >= 0) merged[begun] = line;
    else merged.splice(following < 0 ? merged.length : following, 0, line);
  }
  return toText(merged.filter((line) => isNew(line) || here.includes(line)));
}

/**
 * What is left of the text typed here after another browser tab or device has sent a message with the text `sent`. That
 * may have continued lines of which only the beginnings are here. They must not be sent again.
 */
export function withoutSent(typed: string, sent: string): string {
  const [here, there] = [toLines(typed), toLines(sent)];
  const onlyThere = there.filter((line) => !here.includes(line));
  const isSent = (line: string) => there.includes(line) || onlyThere.some((other) => isBeginning(line, other));
  // With less than half of either text in common they are two texts, which only have the same greeting.
  if (toText(here.filter(isSent)).length < Math.min(typed.length, sent.length) / 2) return typed;
  return toText(here.filter((line) => !isSent(line))).replace(/^\n+/, '');
}
