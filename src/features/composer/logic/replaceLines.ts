/** Replaces these whole lines of a text, or removes them without `next`. `undefined` if the text does not have them. */
export function replaceLines(text: string, lines: string, next = ''): string | undefined {
  if (!lines) return text ? undefined : next;
  const all = `\n${text}\n`;
  if (!all.includes(`\n${lines}\n`)) return undefined;
  return all.replace(`\n${lines}\n`, () => (next ? `\n${next}\n` : '\n')).slice(1, -1);
}
