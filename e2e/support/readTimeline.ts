import type { Page } from 'playwright-core';
import { atRest } from './atRest';

/** The texts and drawings of the topmost long list, such as an open conversation, from bottom to top. */
export async function readTimeline(on: Page) {
  await on.setViewportSize({ width: 390, height: 2400 });
  const read = () =>
    on.evaluate(() => {
      const isList = (element: Element) =>
        element.clientHeight > 1000 && element.checkVisibility() && getComputedStyle(element).overflowY === 'auto';
      const list = [...document.querySelectorAll('div')].findLast(isList);
      return [...(list?.querySelectorAll('[dir=auto], svg') ?? [])]
        .map((element) => {
          const { top, left } = element.getBoundingClientRect();
          return { top, left, text: element.tagName === 'svg' ? element.outerHTML : (element.textContent ?? '') };
        })
        .sort((a, b) => b.top - a.top || a.left - b.left)
        .map(({ text }) => text);
    });
  const found = await atRest(read, 1500);
  expect(found).not.toEqual([]);
  // The divider before unread messages depends on when the conversation was opened.
  return found.filter((text) => text !== 'NEW').slice(0, 60);
}
