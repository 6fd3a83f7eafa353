/*
 * Checks the sheet heights with plain numbers for insets and window, without rendering a
 * component.
 */
import { getSnapPoints } from './getSnapPoints';

const phone = { width: 390, height: 844 };

test.each([
  // Without an inset there is a margin of 20. For notes that is also the least margin.
  ['NOTIFICATIONS_PERMISSIONS', 0, [260]],
  ['NOTIFICATIONS_PERMISSIONS', 10, [250]],
  ['CONTACTS_UPLOAD', 34, [234]],
  ['NOTE', 10, [265]],
  ['NOTE', 34, [279]],
  ['REVIEW_CONFIG', 0, ['55%', '85%']],
] as const)('%s with a bottom inset of %s has the height %s', (kind, bottom, expected) => {
  expect(getSnapPoints(kind, { top: 0, bottom }, phone)).toEqual(expected);
});

test('a sheet fits into a low window, and covers less of a wide one', () => {
  // The window leaves 300 - 20 = 280, which is less than the usual 350.
  expect(getSnapPoints('NO_ACCESS', { top: 20, bottom: 0 }, { width: 800, height: 300 })).toEqual([280]);
  // 390 / 844 is about 0.46, below the limit of 0.5.
  expect(getSnapPoints(undefined, { top: 0, bottom: 0 }, phone)).toEqual(['80%']);
  // Exactly 0.5 already counts as wide.
  expect(getSnapPoints(undefined, { top: 0, bottom: 0 }, { width: 500, height: 1000 })).toEqual(['60%']);
});
