import { useReducer, useRef, useState } from 'react';
import { type HostInstance, Platform } from 'react-native';

const isBrowser = Platform.OS === 'web';

/**
 * In ms. Browsers turn a touch into a click at the latest this long after its end: a busy, slow phone needs almost 100.
 * The app on phones does so at once.
 */
const CLICK = isBrowser ? 300 : 0;
/** In ms. Rows move at the latest after this time, in case the end of the touch is never reported. */
const LONGEST = 5000;

/** Knows whether the list is touched. After that, `draw` shows what was held back. */
function createTouch(draw: () => void) {
  const state = { isOn: false, hasNews: false };
  let end: ReturnType<typeof setTimeout> | undefined;

  const release = () => {
    clearTimeout(end);
    state.isOn = false;
    if (state.hasNews) draw();
  };
  const releaseIn = (time: number) => {
    clearTimeout(end);
    end = setTimeout(release, time);
  };
  /** What the press itself moves must show at once. */
  const releaseAfterClick = () => releaseIn(0);
  const hold = () => {
    state.isOn = true;
    releaseIn(LONGEST);
    // Not as a property of the view: the pressed row stops the event.
    if (isBrowser) window.addEventListener('click', releaseAfterClick, { capture: true, once: true });
  };
  const releaseSoon = () => {
    if (state.isOn) releaseIn(CLICK);
  };
  const handlers = isBrowser
    ? { onPointerDown: hold, onPointerUp: releaseSoon, onPointerLeave: releaseSoon, onPointerCancel: release }
    : { onTouchStart: hold, onTouchEnd: releaseSoon, onTouchCancel: release };
  return { state, handlers };
}

type GetKey<Row> = (row: Row, index: number) => string;

const isMoved = <Row>(before: readonly Row[], rows: readonly Row[], getKey: GetKey<Row>, followsEnd: boolean) =>
  (followsEnd && rows.length > before.length) ||
  before.some((row, index) => !(index in rows) || getKey(row, index) !== getKey(rows[index] as Row, index));

/**
 * Returns the previous rows in two cases. Spread `box` on the view around the list.
 * - The list is hidden. In the browser a covered screen has no height, and a recycling list without height throws when
 *   its rows change.
 * - The list is touched, and rows would move. The touch would then press another row than the user saw.
 *
 * `followsEnd`: the list scrolls to rows that are added at its end, which moves the others.
 */
export function useShown<Row>(rows: readonly Row[], getKey: GetKey<Row>, followsEnd: boolean) {
  'use no memo'; // Reads the element's height during the render, which the React compiler would remember.
  const ref = useRef<HostInstance>(null);
  const last = useRef(rows);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const [{ state, handlers }] = useState(() => createTouch(draw));
  // Runs whenever a screen covers the list or shows it again. Rendering a long list for nothing would delay the screen.
  const [drawNews] = useState(() => () => void (state.hasNews && draw()));
  // Always the same function, so that the list does not render because of it.
  const [isHidden] = useState(
    () => () => isBrowser && (ref.current as { clientHeight?: number } | null)?.clientHeight === 0,
  );
  // Read the height only if the data has changed, because that makes the browser compute the layout of the whole page.
  const isHeldBack =
    rows !== last.current && ((state.isOn && isMoved(last.current, rows, getKey, followsEnd)) || isHidden());
  state.hasNews = isHeldBack;
  if (!isHeldBack) last.current = rows;
  return { rows: last.current, isHidden, box: { ref, ...handlers, onLayout: isBrowser ? drawNews : undefined } };
}
