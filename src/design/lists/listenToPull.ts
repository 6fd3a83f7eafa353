type Handlers = {
  /** The height of a header that covers the top of the list. */
  topOffset: number;
  /** Called while a finger pulls the list down. From 1 on, releasing it refreshes the list. */
  onPull: (share: number) => void;
  onRelease: (share: number) => void;
  /** Called when the mouse comes near the refresh button or leaves it, and when the button gets or loses the focus. */
  onHint: (isShown: boolean) => void;
};

/** How far the finger has to pull, in points. */
const DISTANCE = 120;
/** The distance from the top of the list, in points, at which the mouse shows the button. */
const NEAR = 56;

/** Whether no element between the touched one and `box` has been scrolled. */
function isAtTop(target: EventTarget | null, box: HTMLElement) {
  for (let element = target as HTMLElement | null; element && element !== box; element = element.parentElement)
    if (element.scrollTop > 0) return false;
  return true;
}

/** Listens to the events around a list. Returns a function that ends this. */
export function listenToPull(box: HTMLElement, { topOffset, onPull, onRelease, onHint }: Handlers): () => void {
  let start: { clientX: number; clientY: number } | undefined;
  let share = 0;
  let isHinted = false;

  const hint = (isShown: boolean) => {
    if (isShown !== isHinted) onHint(isShown);
    isHinted = isShown;
  };
  const onTouchStart = (event: TouchEvent) => {
    // A second finger ends a pull.
    if (share) onRelease(0);
    share = 0;
    const [touch] = event.touches;
    // Copy the position: some browsers use the same object again for the next event.
    start =
      touch && event.touches.length === 1 && isAtTop(event.target, box)
        ? { clientX: touch.clientX, clientY: touch.clientY }
        : undefined;
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    // A move upwards scrolls and a move sideways swipes. Neither can become a pull afterwards.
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
  // Not "mousemove": browsers also send it after a touch, and the button would cover the row that was pressed.
  const onPointerMove = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse') return;
    const down = event.clientY - box.getBoundingClientRect().top - topOffset;
    hint(down >= 0 && down < NEAR && isAtTop(event.target, box));
  };
  const onPointerLeave = () => hint(false);
  const onFocus = ({ target }: FocusEvent) => {
    const isOnMark = (target as HTMLElement).matches('[data-refresh] *');
    // Pressing the button with the mouse focuses it too. It must not disappear before the press has ended.
    if (!isOnMark || (target as HTMLElement).matches(':focus-visible')) hint(isOnMark);
  };
  const onBlur = ({ target }: FocusEvent) => {
    if ((target as HTMLElement).matches('[data-refresh] *')) hint(false);
  };

  const ending = new AbortController();
  const { signal } = ending;
  box.addEventListener('touchstart', onTouchStart, { signal, passive: true });
  box.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  box.addEventListener('touchend', onTouchEnd, { signal });
  box.addEventListener('touchcancel', onTouchEnd, { signal });
  box.addEventListener('pointermove', onPointerMove, { signal });
  box.addEventListener('pointerleave', onPointerLeave, { signal });
  box.addEventListener('focusin', onFocus, { signal });
  box.addEventListener('focusout', onBlur, { signal });
  return () => ending.abort();
}
