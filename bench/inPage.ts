// What runs inside the page. Each function is sent there as text and stands alone.

declare global {
  var marks: { pressed: number; painted: number };
  var redrawn: string[];
}

export type Wanted = { selector: string; text?: string };

/**
 * Notes when the wanted element is on the glass: inside the window, its frame handed over, and covered by nothing but
 * layers that are half gone. Call it before the page loads, or before the press that leads there.
 */
export function watchPaint({ selector, text = '' }: Wanted) {
  globalThis.marks = { pressed: 0, painted: 0 };
  addEventListener(
    'pointerdown',
    () => {
      globalThis.marks.pressed = performance.now();
    },
    { capture: true, once: true },
  );

  const isFilled = (element: Element) =>
    /^(img|svg)$/i.test(element.tagName) || !/, 0\)$/.test(getComputedStyle(element).backgroundColor);
  /** When half of it has faded away: fades run on while the app is busy. 0 for what nobody sees, endless for what stays. */
  const getHalfTime = (cover: Element) => {
    let opacity = 1;
    for (let one: Element | null = cover; one; one = one.parentElement) opacity *= +getComputedStyle(one).opacity;
    if (opacity <= 0.5 || !isFilled(cover)) return 0;
    const fade = document.getAnimations().find(({ effect }) => {
      const isAround = effect instanceof KeyframeEffect && effect.target?.contains(cover);
      return isAround && effect.getKeyframes().at(-1)?.opacity === '0';
    });
    const { delay = 0, duration = 0 } = fade?.effect?.getComputedTiming() ?? {};
    return fade ? Number(fade.startTime ?? performance.now()) + delay + Number(duration) / 2 : Number.POSITIVE_INFINITY;
  };
  const getSeenTime = (element: Element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect();
    const isOutside = bottom <= 0 || top >= innerHeight || bottom === top;
    if (isOutside || !element.textContent?.includes(text)) return Number.POSITIVE_INFINITY;
    const middle = (Math.max(0, top) + Math.min(innerHeight, bottom)) / 2;
    const front = document.elementsFromPoint((left + right) / 2, middle);
    const depth = front.findIndex((one) => element.contains(one));
    return depth < 0 ? Number.POSITIVE_INFINITY : Math.max(0, ...front.slice(0, depth).map(getHalfTime));
  };
  const look = () => {
    const seen = Math.min(...[...document.querySelectorAll(selector)].map(getSeenTime));
    if (seen === Number.POSITIVE_INFINITY) return void requestAnimationFrame(look);
    // The first thing that the page does after its frame is drawn, whatever else waits.
    const note = () => {
      globalThis.marks.painted = Math.max(seen, performance.now());
    };
    scheduler.postTask(note, { priority: 'user-blocking' });
  };
  requestAnimationFrame(look);
}

/** The launch picture and the loading layer let presses through; for `watchPaint` they cover all the same. */
export function feelAllLayers() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('* { pointer-events: auto !important }');
  document.adoptedStyleSheets = [sheet];
}

/** How long each frame of the given time takes, in ms. */
export async function timeFrames(duration: number) {
  const lengths: number[] = [];
  const start = performance.now();
  let last = start;
  while (last - start < duration) {
    const now = await new Promise<number>(requestAnimationFrame);
    lengths.push(now - last);
    last = now;
  }
  return lengths;
}

/** From now on `redrawn` names what React draws anew outside the given element. Call it before the page loads. */
export function watchRedraws(selector: string) {
  type Fiber = {
    tag: number;
    flags: number;
    child: Fiber | null;
    sibling: Fiber | null;
    alternate: Fiber | null;
    stateNode: unknown;
  };
  const HOST = 5;
  const PERFORMED_WORK = 1;
  globalThis.redrawn = [];

  const findElement = (fiber: Fiber | null): Element | undefined => {
    for (let one = fiber; one; one = one.sibling) {
      const found = one.tag === HOST ? (one.stateNode as Element) : findElement(one.child);
      if (found) return found;
    }
    return undefined;
  };
  const visit = (fiber: Fiber, before: Fiber | null) => {
    // What kept its children has drawn nothing below.
    if (before && fiber.child === before.child) return;
    for (let one = fiber.child; one; one = one.sibling) {
      const isDrawn = one.tag !== HOST && (one.flags & PERFORMED_WORK) !== 0;
      const element = isDrawn && one.alternate ? findElement(one.child) : undefined;
      if (element && !element.closest(selector))
        globalThis.redrawn.push(element.getAttribute('data-testid') ?? element.textContent?.slice(0, 40) ?? '?');
      visit(one, one.alternate);
    }
  };
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current, root.current.alternate),
    },
  });
}

/** How far the text in the middle of the window has moved at most until the given time is over, in px. */
export async function followMiddle(duration: number) {
  const texts = [...document.querySelectorAll('[dir=auto]')].filter((element) => {
    const { top, bottom } = element.getBoundingClientRect();
    return top > 150 && bottom < innerHeight - 150 && (element.textContent?.length ?? 0) > 10;
  });
  const read = texts[Math.floor(texts.length / 2)];
  if (!read) throw new Error('There is no text in the middle of the window');
  const text = read.textContent;
  const top = read.getBoundingClientRect().top;
  const start = performance.now();
  let most = 0;
  while (performance.now() - start < duration) {
    await new Promise(requestAnimationFrame);
    // The list may draw the row with another of its elements.
    const now = read.textContent === text ? read : texts.find((element) => element.textContent === text);
    most = Math.max(most, now ? Math.abs(now.getBoundingClientRect().top - top) : Number.POSITIVE_INFINITY);
  }
  return most;
}
