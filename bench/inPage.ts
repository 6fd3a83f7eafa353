// What runs inside the page. Each function is sent there as text and stands alone.

declare global {
  var marks: { pressed: number; painted: number; redrawn: string[] };
}

export type Wanted = { selector: string; text?: string };

/**
 * Notes when the wanted element is on the glass: inside the window, covered by nothing, its frame handed over. Call it
 * before the page loads or before the press that leads there.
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

  const isPainted = (element: Element) => {
    const isFilled = /^(img|svg)$/i.test(element.tagName) || !/, 0\)$/.test(getComputedStyle(element).backgroundColor);
    let opacity = 1;
    for (let one: Element | null = element; one; one = one.parentElement) opacity *= +getComputedStyle(one).opacity;
    return isFilled && opacity > 0.05;
  };
  const isSeen = () =>
    [...document.querySelectorAll(selector)].some((element) => {
      if (!element.textContent?.includes(text)) return false;
      const { left, top, right, bottom } = element.getBoundingClientRect();
      if (bottom <= 0 || top >= innerHeight || bottom === top) return false;
      const middle = (Math.max(0, top) + Math.min(innerHeight, bottom)) / 2;
      const front = document.elementsFromPoint((left + right) / 2, middle);
      const depth = front.findIndex((one) => element.contains(one));
      return depth >= 0 && !front.slice(0, depth).some(isPainted);
    });
  const look = () => {
    if (!isSeen()) return void requestAnimationFrame(look);
    // Its frame is drawn before the next message is heard.
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      globalThis.marks.painted = performance.now();
    };
    port2.postMessage(undefined);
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
