/*
 * Versions are compared as numbers from left to right, so 1.10.0 is above 1.2.9, and absent parts
 * count as 0.
 */
import { getUpdateType } from './getUpdateType';

test.each([
  ['1.2.3', '1.2.3', null],
  ['1.2.3', '1.2.4', 'patch'],
  ['1.2.9', '1.10.0', 'minor'],
  ['1.9.9', '2.0.0', 'major'],
  ['2.0.0', '1.9.9', null],
  ['1.2', '1.2.1', 'patch'],
])('the update from %s to %s is %s', (running, inStore, expected) => {
  expect(getUpdateType(running, inStore)).toBe(expected);
});
