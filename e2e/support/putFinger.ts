import type { Page } from 'playwright-core';

type Point = { x: number; y: number };

/** Puts a finger on a page with a touch screen. */
export async function putFinger(on: Page, start: Point) {
  const session = await on.context().newCDPSession(on);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [start]);
  return {
    /** Moves the finger in small steps: after a single large one the page would not see a swipe. */
    async moveTo(end: Point) {
      for (const part of [0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1])
        await send('touchMove', [{ x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }]);
    },
    lift: () => send('touchEnd', []),
  };
}
