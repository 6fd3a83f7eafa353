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
    async moveTo({ x, y }: Point) {
      for (let part = 1; part <= 10; part++)
        await send('touchMove', [
          { x: start.x + ((x - start.x) * part) / 10, y: start.y + ((y - start.y) * part) / 10 },
        ]);
    },
    lift: () => send('touchEnd', []),
  };
}
