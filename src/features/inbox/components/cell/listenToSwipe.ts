import type { SwipeableRow } from '../../state/InboxSwipeableController';

type Handlers = {
  canSwipe: () => boolean;
  /** The width of the buttons at the right of the row. */
  getWidth: () => number;
  onBegin: () => void;
  onWillOpen: (row: SwipeableRow) => void;
  onWillClose: () => void;
  onClosed: () => void;
};

/** In ms. How long a released row slides. */
const GLIDE = 200;
/** The distance in pixels after which a move counts as a swipe or as a scroll. */
const START = 10;

/** Moves a row to the left with the finger or the mouse; when released it slides open or closed. */
export function listenToSwipe(
  row: HTMLElement,
  { canSwipe, getWidth, onBegin, onWillOpen, onWillClose, onClosed }: Handlers,
) {
  let start: PointerEvent | undefined;
  let startOffset = 0;
  let offset = 0;
  let isSwiping = false;

  const place = (next: number, isGliding: boolean) => {
    offset = next;
    row.style.transition = isGliding ? `transform ${GLIDE}ms ease-out` : 'none';
    row.style.transform = next ? `translateX(${next}px)` : '';
  };
  const settle = (isOpen: boolean) => {
    if (isOpen) onWillOpen(handle);
    else onWillClose();
    place(isOpen ? -getWidth() : 0, true);
    if (!isOpen) setTimeout(() => offset === 0 && !isSwiping && onClosed(), GLIDE);
  };
  const handle = {
    close() {
      // A held press closes the open row. Its next move would otherwise put the row back to where the press began.
      start = undefined;
      settle(false);
    },
    get rowState() {
      return offset < 0 && !isSwiping ? -1 : 0;
    },
  };

  const down = (event: PointerEvent) => {
    startOffset = offset;
    start = event.isPrimary && event.button === 0 && canSwipe() ? event : undefined;
  };
  const move = (event: PointerEvent) => {
    // The mouse button can have been released outside the row, where no event told of it.
    if (event.buttons === 0) start = undefined;
    if (!start) return;
    const [right, below] = [event.clientX - start.clientX, event.clientY - start.clientY];
    if (!isSwiping) {
      if (Math.hypot(right, below) < START) return;
      // A vertical move scrolls the list. A closed row has no buttons on its left side.
      if (Math.abs(below) > Math.abs(right) || (right > 0 && startOffset === 0)) {
        start = undefined;
        return;
      }
      isSwiping = true;
      row.setPointerCapture(event.pointerId);
      onBegin();
    }
    place(Math.max(-getWidth(), Math.min(0, startOffset + right)), false);
  };
  const end = ({ type }: PointerEvent) => {
    start = undefined;
    if (!isSwiping) return;
    isSwiping = false;
    settle(type === 'pointerup' ? offset < -getWidth() / 2 : startOffset < 0);
  };
  /** A press on an open row closes it and must not open the conversation. The buttons are outside the first child. */
  const press = (event: MouseEvent) => {
    // The Enter key clicks too, but without a `pointerdown`: `startOffset` is then that of an earlier press.
    const isByKey = event.detail === 0;
    if (isByKey || startOffset === 0 || !row.firstElementChild?.contains(event.target as Node)) return;
    event.stopPropagation();
    if (offset < 0) settle(false);
  };

  /** Otherwise the browser takes a quick swipe for a fling, and ignores the next tap, for example on the buttons. */
  const consume = (event: TouchEvent) => {
    if (isSwiping && event.cancelable) event.preventDefault();
  };

  const listening = new AbortController();
  const options = { signal: listening.signal };
  row.addEventListener('pointerdown', down, options);
  row.addEventListener('pointermove', move, options);
  row.addEventListener('pointerup', end, options);
  row.addEventListener('pointercancel', end, options);
  row.addEventListener('touchmove', consume, { ...options, passive: false });
  row.addEventListener('click', press, { ...options, capture: true });
  return {
    close: handle.close,
    /** Closes the row without an animation. */
    reset() {
      if (offset < 0) {
        place(0, false);
        onClosed();
      }
      start = undefined;
      isSwiping = false;
    },
    stop: () => listening.abort(),
  };
}
