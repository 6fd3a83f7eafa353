import { extractFileNameFromUrl, getContentType, getExtension, isImage, isPDF, isVideo } from './fileKinds';

const kinds = { image: isImage, video: isVideo, PDF: isPDF };

test.each([
  ['image', 'a.JPG', undefined, true],
  ['image', 'a.jpeg', undefined, false],
  ['image', 'a.txt', 'image/webp', true],
  ['image', 'a.jpg', '', false],
  ['image', 'a.svg', 'image/svg+xml', false],
  ['image', 'a.svg', 'image/SVG+XML', false],
  ['video', 'a.mp4', undefined, true],
  ['video', 'a.mov', undefined, false],
  ['PDF', null, 'application/pdf', true],
] as const)(
  'the content type determines whether a file is of the kind %s, else its name: "%s", %j',
  (kind, name, type, is) => {
    expect(kinds[kind](name, type)).toBe(is);
  },
);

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
  ['https://files.test/Invoice%20%231.pdf?signature=a/b%2Fc', 'Invoice #1.pdf'],
  ['100%.png', '100%.png'],
  ['https://files.test/', ''],
])('the file name of %s', (address, name) => {
  expect(extractFileNameFromUrl(address)).toBe(name);
});
