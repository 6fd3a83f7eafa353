// These functions run inside the page. Each one is sent there as text, so it may not use anything outside of itself.

declare global {
  var marks: { pressed: number; painted: number };
}

export type Wanted = { selector: string; text?: string };

/**
 * Stores the time at which the user can see the wanted element: it is inside the window, its
 * frame was drawn, and nothing covers it that is more than half opaque. Call it before the
 * page loads, or before the press that opens the element.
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

  /** Of the element's own contents: 0 for a box without a background. */
  const getOwnOpacity = (element: Element) =>
    /^(img|svg)$/i.test(element.tagName)
      ? 1
      : Number(/^rgba\(.+, (.+)\)$/.exec(getComputedStyle(element).backgroundColor)?.[1] ?? 1);
  /**
   * The time at which a covering element is half transparent. It is computed from the animation, because that continues
   * while the app is busy. 0 if it is that already, infinity if it does not fade out.
   */
  const getHalfTime = (cover: Element) => {
    let opacity = getOwnOpacity(cover);
    for (let one: Element | null = cover; one; one = one.parentElement) opacity *= +getComputedStyle(one).opacity;
    if (opacity <= 0.5) return 0;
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
    if (isOutside || !element.textContent.includes(text)) return Number.POSITIVE_INFINITY;
    const middle = (Math.max(0, top) + Math.min(innerHeight, bottom)) / 2;
    const front = document.elementsFromPoint((left + right) / 2, middle);
    const depth = front.findIndex((one) => element.contains(one));
    return depth < 0 ? Number.POSITIVE_INFINITY : Math.max(0, ...front.slice(0, depth).map(getHalfTime));
  };
  const look = () => {
    const seen = Math.min(...[...document.querySelectorAll(selector)].map(getSeenTime));
    if (seen === Number.POSITIVE_INFINITY) return void requestAnimationFrame(look);
    // With this priority the task runs directly after the frame was drawn, before other waiting tasks.
    const note = () => {
      globalThis.marks.painted = Math.max(seen, performance.now());
    };
    scheduler.postTask(note, { priority: 'user-blocking' });
  };
  requestAnimationFrame(look);
}

/**
 * The splash screen and the loading screen ignore touches, so `elementsFromPoint`
 * would not find them. This makes `watchPaint` see them.
 */
export function feelAllLayers() {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('* { pointer-events: auto !important }');
  document.adoptedStyleSheets = [sheet];
}

/** The length of each frame within the given time, in ms. */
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

/** The greatest distance, in px, by which the text in the middle of the window moves within the given time. */
export async function followMiddle(duration: number) {
  const texts = [...document.querySelectorAll('[dir=auto]')].filter((element) => {
    const { top, bottom } = element.getBoundingClientRect();
    return top > 150 && bottom < innerHeight - 150 && element.textContent.length > 10;
  });
  const read = texts[Math.floor(texts.length / 2)];
  if (!read) throw new Error('There is no text in the middle of the window');
  const text = read.textContent;
  const top = read.getBoundingClientRect().top;
  const start = performance.now();
  let most = 0;
  while (performance.now() - start < duration) {
    await new Promise(requestAnimationFrame);
    // The list may use another element for this row by now. Other rows can have the same text, so take the nearest.
    const same = [...document.querySelectorAll('[dir=auto]')].filter((element) => element.textContent === text);
    most = Math.max(most, Math.min(...same.map((element) => Math.abs(element.getBoundingClientRect().top - top))));
  }
  return most;
}
