import { extractFileNameFromUrl, getContentType, getExtension, isImage, isPDF, isVideo } from './fileKinds';
import { isHtml } from './isHtml';

test('the content type determines the kind, or the extension if there is none', () => {
  expect([isImage('a.JPG'), isImage('a.jpeg'), isImage('a.txt', 'image/webp'), isImage('a.jpg', '')]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect([isVideo('a.mp4'), isVideo('a.mov'), isPDF(null, 'application/pdf')]).toEqual([true, false, true]);
});

test('the extension comes from the content type, or from the file name if there is none', () => {
  expect(getExtension('a.b', 'image/jpeg')).toBe('jpg');
  expect(getExtension('a.b', 'text/html; charset=utf-8')).toBe('html');
  expect(getExtension('a.b', 'application/x-unheard-of')).toBeUndefined();
  expect([getExtension('archive.tar.gz'), getExtension('README'), getExtension()]).toEqual(['gz', 'README', '']);
  expect([getContentType('Plan.PDF'), getContentType('constructor')]).toEqual(['application/pdf', undefined]);
});

test.each([
  ['https://files.test/a/My%20plan.pdf?v=1#page', 'My plan.pdf'],
  ['https://files.test/a%2Fb.png', 'b.png'],
  ['100%.png', '100%.png'],
  ['https://files.test/', ''],
])('the file name of %s', (address, name) => {
  expect(extractFileNameFromUrl(address)).toBe(name);
});

test.each([
  ['<p>Hello</p>', true],
  ['<a href="x" class=\'y\' >', true],
  ['<BR/>', true],
  ['Fish &amp; chips', true],
  ['</p>', false],
  ['<a href=x>', false],
  ['1 < 2 & 3 > 2', false],
])('markup in %s: %s', (text, expected) => {
  expect(isHtml(text)).toBe(expected);
});
