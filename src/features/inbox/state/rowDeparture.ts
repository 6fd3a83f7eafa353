type Row = { id: string };

/** In ms. The longest time between the taps of a double tap. */
const WAIT = 500;
/** The rows are not equally high, so the second tap can also hit the next row but one. */
const REACH = 2;

let pressed: string | undefined;
let last = Number.NEGATIVE_INFINITY;
let moved: string[] = [];

/**
 * Remembers which rows have moved up because the user has pressed a button on the row above them that removed it. The
 * second tap of a double tap on this button would open the wrong conversation and mark it as read. Rows that leave
 * because of colleagues must not count: on a busy day many presses would do nothing.
 */
export const rowDeparture = {
  /** Called when the user presses a button that removes this row from the list. */
  expect(id: string) {
    pressed = id;
  },
  /** Called with the rows of the list from before and after a change. */
  note(before: readonly Row[], rows: readonly Row[]) {
    if (!pressed || rows.some(({ id }) => id === pressed)) return;
    const place = before.findIndex(({ id }) => id === pressed);
    if (place < 0) return;
    pressed = undefined;
    moved = before.slice(place + 1, place + 1 + REACH).map(({ id }) => id);
    last = Date.now();
  },
  /** Whether this row has just moved up below the user's finger. */
  hasMoved: (id: string) => Date.now() - last < WAIT && moved.includes(id),
};
