import { isOnItsWay, type Sending } from '../state/composer';

type Returned = Pick<Sending, 'text' | 'status'>;

/**
 * Texts of failed messages are put at the start of the composer, in the order of `all`. This returns those that stand
 * before the given one.
 */
const getEarlier = (all: readonly Returned[], one: Returned) =>
  all
    .slice(0, all.indexOf(one))
    .filter((other) => !isOnItsWay(other) && other.text)
    .map(({ text }) => text)
    .join('\n');

const join = (...parts: string[]) => parts.filter(Boolean).join('\n');

/** Adds the text of a failed message to what is typed. */
export function insertReturned(typed: string, all: readonly Returned[], one: Returned): string {
  const earlier = getEarlier(all, one);
  if (!typed.startsWith(earlier)) return join(one.text, typed);
  return join(earlier, one.text, typed.slice(earlier.length).replace(/^\n/, ''));
}

/** Removes the text of a failed message that did arrive after all. `undefined` if the user has changed it since. */
export function withoutReturned(typed: string, all: readonly Returned[], one: Returned): string | undefined {
  const before = join(getEarlier(all, one), one.text);
  if (typed !== before && !typed.startsWith(`${before}\n`)) return undefined;
  return join(getEarlier(all, one), typed.slice(before.length).replace(/^\n/, ''));
}
