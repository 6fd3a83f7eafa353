/*
 * Checks the two limits and their neighbours: 90 itself still hides, 300 already shows.
 */
import { getScrollToEndChange } from './getScrollToEndChange';

test('the button to the newest entry shows far from it, hides near it, and does not change in between', () => {
  expect([0, 90, 91, 299, 300].map(getScrollToEndChange)).toEqual([false, false, undefined, undefined, true]);
});
