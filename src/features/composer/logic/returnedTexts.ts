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

/** What follows these whole lines at the start of the text. `undefined` if the text does not begin with them. */
function getRest(text: string, lines: string): string | undefined {
  if (text === lines) return '';
  return text.startsWith(`${lines}\n`) ? text.slice(lines.length + 1) : undefined;
}

/** Adds the text of a failed message to what is typed. */
export function insertReturned(typed: string, all: readonly Returned[], one: Returned): string {
  const earlier = getEarlier(all, one);
  const rest = earlier ? getRest(typed, earlier) : undefined;
  return rest === undefined ? join(one.text, typed) : join(earlier, one.text, rest);
}

/** Removes the text of a failed message that did arrive after all. `undefined` if the user has changed it since. */
export function withoutReturned(typed: string, all: readonly Returned[], one: Returned): string | undefined {
  if (!one.text) return typed;
  const earlier = getEarlier(all, one);
  const rest = getRest(typed, join(earlier, one.text));
  // The user may have deleted the earlier ones.
  return rest === undefined ? getRest(typed, one.text) : join(earlier, rest);
}
