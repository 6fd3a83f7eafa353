/** In ms. The longest time between the taps of a double tap. */
const WAIT = 500;

let last = Number.NEGATIVE_INFINITY;

/**
 * Remembers when a row last left the list. The next row moves up to its place, so the second tap of a double tap would
 * open the wrong conversation and mark it as read.
 */
export const rowDeparture = {
  note() {
    last = Date.now();
  },
  isRecent: () => Date.now() - last < WAIT,
};
