import { ROWS_IN_SIGHT } from '../logic/getRowHeight';

type Row = { id: string };

/** In ms. The longest time between the taps of a double tap. */
const WAIT = 500;

let last = Number.NEGATIVE_INFINITY;
let moved: string[] = [];

const isWaiting = () => Date.now() - last < WAIT;

/**
 * Remembers when a row last left the list. The next rows move up, so the second tap of a double tap would open the wrong
 * conversation and mark it as read.
 */
export const rowDeparture = {
  /** Called with the rows of the list from before and after a row has left. */
  note(before: readonly Row[], rows: readonly Row[]) {
    const place = rows.findIndex(({ id }, index) => id !== before[index]?.id);
    const ids = place < 0 ? [] : rows.slice(place, place + ROWS_IN_SIGHT).map(({ id }) => id);
    moved = isWaiting() ? [...moved, ...ids] : ids;
    last = Date.now();
  },
  /** Whether this row has just moved up. Rows above the one that left, and presses on them, are not affected. */
  hasMoved: (id: string) => isWaiting() && moved.includes(id),
};
