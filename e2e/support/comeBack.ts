import type { Page } from 'playwright-core';

/** Hides and shows the page, as if the user had looked at another app for a moment. */
export const comeBack = (on: Page) =>
  on.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
