import type { Page } from 'playwright-core';

/** All texts that are completely inside of the window. */
export const getTextsInView = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((elements) =>
    elements.flatMap((element) => {
      const { top } = element.getBoundingClientRect();
      return top > 150 && top < 600 ? [element.textContent] : [];
    }),
  );
