import type { Page } from 'playwright-core';

/** Every piece of text that stands well inside the screen. */
export const getTextsInView = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((elements) =>
    elements.flatMap((element) => {
      const { top } = element.getBoundingClientRect();
      return top > 150 && top < 600 ? [element.textContent] : [];
    }),
  );
