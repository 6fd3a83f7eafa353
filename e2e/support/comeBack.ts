import type { Page } from 'playwright-core';

/** Somebody looks elsewhere and comes back. */
export const comeBack = (on: Page) =>
  on.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
