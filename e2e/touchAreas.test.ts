/*
 * Checks in a real page layout that neighbouring controls do not cover each other's edges. Each
 * `check` probes one control on the current screen and stores the sides it loses, and a single
 * comparison at the end reports them all together.
 */
import type { Locator } from 'playwright-core';
import { atRest } from './support/atRest';
import { beginAtInbox, page } from './support/inbox';
import { button, field, leave, openNewestChat, press, shown } from './support/screen';

beginAtInbox();

/** The sides on which a press just inside the control would meet another one. */
const getTakenSides = (control: Locator) =>
  control.evaluate((element) => {
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const x = (left + right) / 2;
    const y = (top + bottom) / 2;
    const points = [
      { side: 'left', x: left + 2, y },
      { side: 'right', x: right - 2, y },
      { side: 'top', x, y: top + 2 },
      { side: 'bottom', x, y: bottom - 2 },
    ];
    // `contains` is also true for the element itself and its children, so an icon inside a button
    // is no conflict. A point outside the viewport yields null and counts as taken.
    return points
      .filter((point) => !element.contains(document.elementFromPoint(point.x, point.y)))
      .map(({ side }) => side);
  });

test('no control takes presses from the one beside it', async () => {
  const taken: Record<string, string[]> = {};
  const check = async (name: string, control = button(name)) => {
    taken[name] = await atRest(() => getTakenSides(control));
  };
  await check('Customize view');
  await press('Filter');
  await check('Newest', page.getByRole('radio', { name: 'Newest' }));
  await page.keyboard.press('Escape');
  await openNewestChat();
  await check('Call');
  await leave();

  await page.getByTestId('TEAMCHAT_TAB').click();
  await check('Direct messages', page.getByTestId('TEAMCHAT_ROW').filter({ hasText: 'Direct messages' }));
  await shown('Reklamationsrunde').click();
  await field().fill('Kommst du um zehn?');
  await press('Send');
  // Holding the press for 700 ms opens the message's menu, which a short click would not do.
  await shown('Kommst du um zehn?').click({ delay: 700 });
  await press('Edit message');
  await check('Cancel');

  expect(taken).toEqual({ 'Customize view': [], Newest: [], Call: [], 'Direct messages': [], Cancel: [] });
});
