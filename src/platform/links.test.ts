/*
 * Checks which addresses the browser's functions open or refuse, with `window.open` replaced so
 * that no page opens, and that emitted addresses reach listeners.
 */
import { openBrowser } from './inAppBrowser.web';
import { addUrlListener, canOpenUrl, emitUrl, openUrlOutside } from './links.web';

const open = jest.spyOn(window, 'open').mockReturnValue(null);
beforeEach(() => open.mockClear());

// The leading space and the line break keep the scheme pattern from matching, though browsers drop
// both and would run the script. The last two have no scheme at all.
test.each([
  'javascript:alert(1)',
  ' javascript:alert(1)',
  'JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/passwd',
  'intent://scan/#Intent;end',
  '//example.com',
  '',
])('%j cannot be opened', async (url) => {
  expect(await canOpenUrl(url)).toBe(false);
  await expect(openUrlOutside(url)).rejects.toThrow("can't open url");
  await expect(openBrowser(url)).rejects.toThrow("can't open url");
  expect(open).not.toHaveBeenCalled();
});

test.each(['https://example.com', 'HTTP://example.com', 'mailto:a@example.com', 'tel:+491701', 'com.corvaline://x'])(
  '%s can be opened',
  async (url) => {
    expect(await canOpenUrl(url)).toBe(true);
    await openUrlOutside(url);
    // The target differs: "_blank" for web addresses, "_self" for the others, such as "mailto:".
    expect(open).toHaveBeenCalledWith(url, expect.any(String), expect.stringContaining('noopener'));
  },
);

test('an emitted address is passed to the listeners until they are removed', () => {
  const heard: string[] = [];
  const remove = addUrlListener((url) => heard.push(url));
  emitUrl('https://example.com/inbox/1');
  remove();
  emitUrl('https://example.com/inbox/2');
  expect(heard).toEqual(['https://example.com/inbox/1']);
});
