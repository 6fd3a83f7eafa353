import { act } from '@testing-library/react';

/** Presses an element twice before React renders again, as in a double press on a busy phone. */
export const pressTwice = (element: HTMLElement) =>
  act(async () => {
    element.click();
    element.click();
  });
