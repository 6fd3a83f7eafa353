import type { Page } from 'playwright-core';

/** The texts in the middle of the window, between the bars at its top and its bottom. */
export const getTextsInView = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((elements) =>
    elements.flatMap((element) => {
      const { top } = element.getBoundingClientRect();
      return top > 150 && top < 600 && element.checkVisibility({ visibilityProperty: true })
        ? [element.textContent]
        : [];
    }),
  );
