type Handlers = {
  /** Called while a finger pulls the list down. From 1 on, releasing it refreshes the list. */
  onPull: (share: number) => void;
  onRelease: (share: number) => void;
  /** Called when the mouse or the focus needs the refresh button, and when it can disappear again. */
  onHint: (isShown: boolean) => void;
};

/** How far the finger has to pull, in points. */
const DISTANCE = 120;
/** In ms. After such a pause the wheel begins a new turn. */
const PAUSE = 300;
/** In ms. How long the button waits for the mouse. It must not stay, since it covers a part of the first row. */
const PATIENCE = 3000;

/** Whether no element between the touched one and `box` has been scrolled. */
function isAtTop(target: EventTarget | null, box: HTMLElement) {
  for (let element = target as HTMLElement | null; element && element !== box; element = element.parentElement)
    if (element.scrollTop > 0) return false;
  return true;
}

/** Listens to the events around a list. Returns a function that ends this. */
export function listenToPull(box: HTMLElement, { onPull, onRelease, onHint }: Handlers): () => void {
  let start: { clientX: number; clientY: number } | undefined;
  let share = 0;
  let turnedAt = 0;
  let isWheelPull = false;
  let hiding: ReturnType<typeof setTimeout> | undefined;

  const hint = (isShown: boolean) => {
    clearTimeout(hiding);
    onHint(isShown);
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
  // The mouse pulls by turning the wheel upwards at the top. A turn that has only just led back to the top is no pull: the
  // button would cover the row that is pressed next.
  const onWheel = ({ deltaY, target }: WheelEvent) => {
    const isNewTurn = Date.now() - turnedAt > PAUSE;
    turnedAt = Date.now();
    isWheelPull = (isWheelPull || isNewTurn) && deltaY < 0 && isAtTop(target, box);
    hint(isWheelPull);
    if (isWheelPull) hiding = setTimeout(() => hint(false), PATIENCE);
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
  box.addEventListener('wheel', onWheel, { signal, passive: true });
  box.addEventListener('pointerleave', onPointerLeave, { signal });
  box.addEventListener('focusin', onFocus, { signal });
  box.addEventListener('focusout', onBlur, { signal });
  return () => {
    ending.abort();
    clearTimeout(hiding);
  };
}
