/*
 * Tests how files are shared in the browser, with `navigator`, `fetch` and the link's click
 * replaced by fakes.
 */
import { canShareFiles, shareFile, startDownload } from './files.web';

test('a file that the browser refuses to share is saved, but not one whose share sheet the user has closed', async () => {
  const saved: string[] = [];
  // Saving ends with a click on a link, so the names recorded here are those of the saved files.
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    saved.push(this.download);
  });
  // Makes a new response for each call, since a body can be read only once.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('content'));
  const share = jest.fn();
  Object.assign(navigator, { share });
  URL.createObjectURL = () => 'blob:1';

  for (const name of ['closed.pdf', 'refused.zip']) {
    // `shareFile` only finds files that were downloaded before.
    await startDownload({ path: `/cache/${name}`, name }, 'https://files.test/').done;
    share.mockRejectedValueOnce(new DOMException('', name === 'refused.zip' ? 'NotAllowedError' : 'AbortError'));
    await shareFile(`/cache/${name}`).catch(() => {});
  }
  expect(saved).toEqual(['refused.zip']);
});

test('a browser that only shares links counts as one that cannot share files', () => {
  Object.assign(navigator, { canShare: ({ files }: ShareData) => !files });
  expect(canShareFiles()).toBe(false);
  Object.assign(navigator, { canShare: ({ files }: ShareData) => !!files });
  expect(canShareFiles()).toBe(true);
});
