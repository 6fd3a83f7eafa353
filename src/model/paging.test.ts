/*
 * Checks when a list has reached its end and how much a refresh loads.
 */
import { getReloadSize, isLastPage } from './paging';

// `next` is 0 before loading, null at the end, or may repeat the current page, which also means
// the end.
test.each([
  [{ current: 0, next: 0, previous: 0 }, false],
  [{ current: 0, next: 1, previous: null }, false],
  [{ current: 6, next: 7, previous: 5 }, false],
  [{ current: 2, next: null, previous: 1 }, true],
  [{ current: 0, next: null, previous: null }, true],
  [{ current: 3, next: 3, previous: 2 }, true],
])('is %j the last page: %s', (page, isLast) => {
  expect(isLastPage(page)).toBe(isLast);
});

// No page size is passed, so the lower limit is the default of 20.
test('a refresh loads as many entries as are shown, from 20 to 100', () => {
  expect([0, 3, 57, 250].map((shown) => getReloadSize(shown))).toEqual([20, 20, 57, 100]);
});
