/** The second tap of a double tap comes within this time. */
const WAIT = 500;

let last = Number.NEGATIVE_INFINITY;

/**
 * When a row has left, the next one moves under the finger: a tap meant for the first would open, and mark as read,
 * the conversation of somebody else.
 */
export const departure = {
  note() {
    last = Date.now();
  },
  isRecent: () => Date.now() - last < WAIT,
};
