/*
 * Renders `Image` into a test DOM and fires the load events by hand, since no picture is really
 * fetched there. The tests cover the pixel limit and the change from the local copy to the remote
 * thumbnail.
 */
import { fireEvent, render } from '@testing-library/react';
import { sentFiles } from '../state/sentFiles';
import { Image } from './Image';

// 12,000 × 9,000 is 108 million pixels, below the limit of 120 million, so the picture stays.
// 20,000 × 20,000 is 400 million, so it is taken away after loading.
test.each([
  ['a photo', 12_000, 9000, 1],
  ['a small file with hundreds of millions of pixels', 20_000, 20_000, 0],
])('draws %s only if the browser can unpack it', (_, naturalWidth, naturalHeight, drawn) => {
  const { container } = render(<Image id="a" url="https://files.example/a.png" />);
  const picture = container.querySelector('img') as HTMLImageElement;
  Object.defineProperties(picture, { naturalWidth: { value: naturalWidth }, naturalHeight: { value: naturalHeight } });
  fireEvent.load(picture);
  expect(container.querySelectorAll('img')).toHaveLength(drawn);
});

test('a sent picture is shown from this device until that of the platform has loaded', () => {
  sentFiles.set('sent', 'blob:own');
  const { container } = render(<Image id="b" fileId="sent" thumbnailUrl="https://files.example/b.png" blurhash="L" />);
  const getAddresses = () => [...container.querySelectorAll('img')].map(({ src }) => src);
  expect(getAddresses()).toContain('blob:own');
  for (const picture of container.querySelectorAll('img')) fireEvent.load(picture);
  expect(getAddresses()).toEqual(['https://files.example/b.png']);
});
