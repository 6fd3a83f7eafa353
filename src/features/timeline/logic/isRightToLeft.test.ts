/*
 * Digits, signs and emoji before the first letter do not count. Without letters the answer is
 * false.
 */
import { isRightToLeft } from './isRightToLeft';

test.each([
  ['مرحبا, it is me', true],
  ['1. 👍 שלום', true],
  ['Ja, مرحبا', false],
  ['Добрый день', false],
  ['12:30', false],
  ['۱۲ PM', false],
])('the first letter decides whether "%s" runs from right to left: %s', (text, expected) => {
  expect(isRightToLeft(text)).toBe(expected);
});
