import type { ActionsKeyProps } from './ActionsKey.types';

/** Only needed in the browser: the screen readers of phones support long presses. */
export function ActionsKey(_: ActionsKeyProps) {
  return null;
}
