import type { Page } from 'playwright-core';

/** Turns the mouse wheel over the middle of the page, and gives the browser the time to scroll smoothly. */
export async function scroll(page: Page, distance: number) {
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, distance);
  await page.waitForTimeout(150);
}
