import type { Page } from 'playwright-core';

type Point = { x: number; y: number };

/** Puts a finger on a page with a touch screen. */
export async function putFinger(on: Page, start: Point) {
  const session = await on.context().newCDPSession(on);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [start]);
  let from = start;
  return {
    /** Moves the finger in small steps: after a single large one the page would not see a swipe. */
    async moveTo({ x, y }: Point) {
      for (let part = 1; part <= 10; part++)
        await send('touchMove', [{ x: from.x + ((x - from.x) * part) / 10, y: from.y + ((y - from.y) * part) / 10 }]);
      from = { x, y };
    },
    lift: () => send('touchEnd', []),
  };
}
