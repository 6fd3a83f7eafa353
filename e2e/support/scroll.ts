import type { Page } from 'playwright-core';
import { atRest } from './atRest';
import { page, sandbox } from './inbox';
import { getTop } from './screen';

/** Turns the mouse wheel over the middle of the page, and gives the browser the time to scroll smoothly. */
export async function scroll(on: Page, distance: number) {
  await on.mouse.move(200, 400);
  await on.mouse.wheel(0, distance);
  await on.waitForTimeout(150);
}

/**
 * Scrolls up a timeline until it has loaded that many older pages. `findInView` returns the text of a message on the
 * screen, which must stay in its place while a page is added above it.
 */
export async function loadOlderPages(count: number, request: string, findInView: () => Promise<string>) {
  const { control } = sandbox;
  for (let pages = 0; pages < count; pages++) {
    control.fault({ request, delay: 400 });
    const asked = control.received(request).length;
    while (control.received(request).length === asked) await scroll(page, -200);
    const text = await findInView();
    const top = await getTop(text);
    expect(Math.abs((await atRest(() => getTop(text), 900)) - top)).toBeLessThanOrEqual(2);
  }
}
