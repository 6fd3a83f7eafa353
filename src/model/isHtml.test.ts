/*
 * Pins down that one start tag or character reference makes a text HTML, while a lone end tag does
 * not.
 */
import { isHtml } from './isHtml';

test.each([
  ['<p>Hello</p>', true],
  ['<a href="x" class=\'y\' >', true],
  ['<BR/>', true],
  ['Fish &amp; chips', true],
  ['</p>', false],
  ['<a href=x>', false],
  ['1 < 2 & 3 > 2', false],
])('HTML in %s: %s', (text, expected) => {
  expect(isHtml(text)).toBe(expected);
});
