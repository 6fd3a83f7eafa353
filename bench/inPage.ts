// What runs inside the page. Each function is sent there as text and stands alone.

declare global {
  var marks: { pressed: number; painted: number; redrawn: string[] };
}

export type Wanted = { selector: string; text?: string };

/**
 * Notes when the wanted element is on the glass: inside the window, its frame handed over, and covered by nothing but
 * layers that are half gone. Call it before the page loads, or before the press that leads there.
 */
export function watchPaint({ selector, text = '' }: Wanted) {
  globalThis.marks = { pressed: 0, painted: 0, redrawn: [] };
  addEventListener(
    'click',
    () => {
      globalThis.marks.pressed ||= performance.now();
    },
    { capture: true },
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

/** The share of frames that came late while the list under the pointer was scrolled for the given time. */
export async function countSlowFrames(duration: number) {
  const lengths: number[] = [];
  const start = performance.now();
  let last = start;
  while (last - start < duration)
    await new Promise<void>((resolve) =>
      requestAnimationFrame((now) => {
        lengths.push(now - last);
        last = now;
        resolve();
      }),
    );
  return lengths.slice(1).filter((length) => length > 25).length / (lengths.length - 1);
}
