type Returned = { text: string; status: string };

const isBack = ({ status }: Returned) => status === 'returned' || status === 'refused';

/** What has come back stands first in the composer, in the order in which it was written: that of `all`. */
const getEarlier = (all: readonly Returned[], one: Returned) =>
  all
    .slice(0, all.indexOf(one))
    .filter((other) => isBack(other) && other.text)
    .map(({ text }) => text)
    .join('\n');

const join = (...parts: string[]) => parts.filter(Boolean).join('\n');

/** The text of a composer with one that has come back. */
export function insertReturned(typed: string, all: readonly Returned[], one: Returned): string {
  const earlier = getEarlier(all, one);
  if (!typed.startsWith(earlier)) return join(one.text, typed);
  return join(earlier, one.text, typed.slice(earlier.length).replace(/^\n/, ''));
}

/** The text of a composer without one that had come back. Nothing when it was changed there. */
export function withoutReturned(typed: string, all: readonly Returned[], one: Returned): string | undefined {
  const before = join(getEarlier(all, one), one.text);
  if (typed !== before && !typed.startsWith(`${before}\n`)) return undefined;
  return join(getEarlier(all, one), typed.slice(before.length).replace(/^\n/, ''));
}
