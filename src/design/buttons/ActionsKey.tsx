import type { ActionsKeyProps } from './ActionsKey.types';

/** Phones have no keyboard that could not press long, and their screen readers can. */
export function ActionsKey(_: ActionsKeyProps) {
  return null;
}
