type Handlers = {
  /** Height above the list that something else covers. */
  topOffset: number;
  /** A finger pulls the list down: 1 and more refreshes. */
  onPull: (share: number) => void;
  onRelease: (share: number) => void;
  /** A mouse or the keyboard's focus is near the place of the mark. */
  onHint: (isShown: boolean) => void;
};

/** The way of the finger, in points, that refreshes. */
const DISTANCE = 120;
/** How near to the top of the list a mouse has to come. */
const NEAR = 56;

/** Whether nothing between the touched element and the box is scrolled. */
function isAtTop(target: EventTarget | null, box: HTMLElement) {
  for (let element = target as HTMLElement | null; element && element !== box; element = element.parentElement)
    if (element.scrollTop > 0) return false;
  return true;
}

/** Listens round a list for a pull. Returns the end of it. */
export function listenToPull(box: HTMLElement, { topOffset, onPull, onRelease, onHint }: Handlers): () => void {
  let start: Touch | undefined;
  let share = 0;
  let isHinted = false;

  const hint = (isShown: boolean) => {
    if (isShown !== isHinted) onHint(isShown);
    isHinted = isShown;
  };
  const onTouchStart = (event: TouchEvent) => {
    share = 0;
    start = event.touches.length === 1 && isAtTop(event.target, box) ? event.touches[0] : undefined;
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    // Up is a scroll, sideways a swipe: neither turns into a pull later.
    if (!share && (down < 0 || Math.abs(touch.clientX - start.clientX) > down)) {
      start = undefined;
      return;
    }
    if (event.cancelable) event.preventDefault();
    share = Math.min(Math.max(down, 0) / DISTANCE, 2);
    onPull(share);
  };
  const onTouchEnd = () => {
    if (share) onRelease(share);
    start = undefined;
    share = 0;
  };
  const onMouseMove = (event: MouseEvent) => {
    const down = event.clientY - box.getBoundingClientRect().top - topOffset;
    hint(down >= 0 && down < NEAR && isAtTop(event.target, box));
  };
  const onMouseLeave = () => hint(false);
  const onFocus = ({ target }: FocusEvent) => {
    const isOnMark = (target as HTMLElement).matches('[data-refresh] *');
    // A mouse that presses the mark gives it the focus too: it has to stay until the press is over.
    if (!isOnMark || (target as HTMLElement).matches(':focus-visible')) hint(isOnMark);
  };

  const ending = new AbortController();
  const { signal } = ending;
  box.addEventListener('touchstart', onTouchStart, { signal, passive: true });
  box.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  box.addEventListener('touchend', onTouchEnd, { signal });
  box.addEventListener('touchcancel', onTouchEnd, { signal });
  box.addEventListener('mousemove', onMouseMove, { signal });
  box.addEventListener('mouseleave', onMouseLeave, { signal });
  box.addEventListener('focusin', onFocus, { signal });
  return () => ending.abort();
}
