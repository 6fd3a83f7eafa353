/*
 * Checks that sheets and screens close one at a time, whether by a press beside them, by Escape or
 * by the browser's "back". Each test opens a conversation, puts sheets on top of it and looks at
 * what is left after each step. An empty `stage.errors` at the end shows that nothing failed
 * unnoticed on the way.
 */
import { atRest } from './support/atRest';
import { beginAtInbox, page, stage } from './support/inbox';
import { openNewestChat, press, rows, search } from './support/screen';

beginAtInbox();

test('a double press opens only one sheet, and each Escape closes only the topmost sheet or screen', async () => {
  await rows().first().click();
  const attach = page.getByTestId('COMPOSER').getByRole('button', { name: /attachment/i });
  const sheet = page.getByRole('dialog');

  // The second press hits the backdrop of the opening sheet, but must not close it.
  await attach.dblclick();
  // The count has to stay at 1 for 800 ms, so a second sheet or a late closing would be seen.
  expect(await atRest(() => sheet.count(), 800)).toBe(1);
  // A single press beside the sheet, once it is at rest, must still close it.
  await page.mouse.click(100, 100);
  await sheet.waitFor({ state: 'detached' });

  await attach.click();
  await sheet.waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  // The button belongs to the conversation, so this Escape has closed the sheet and nothing below
  // it. The next one leaves the conversation.
  await attach.waitFor();

  await page.keyboard.press('Escape');
  await page.getByTestId('INBOX_HEADER_FILTERS').click();
  await page.getByTestId('STACK_SHEET_EXIT').waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('STACK_SHEET_EXIT').waitFor({ state: 'hidden' });
  await page.getByTestId('INBOX_HEADER').waitFor();
  expect(stage.errors).toEqual([]);
});

test('after a reload with an open sheet the first "back" leaves the conversation', async () => {
  await rows().first().click();
  const composer = page.getByTestId('COMPOSER');
  await composer.getByRole('button', { name: /attachment/i }).click();
  await page.getByRole('dialog').waitFor();
  // The browser keeps its history across a reload, while the open sheet is lost. A leftover entry
  // of the sheet must not use up the first "back".
  await page.reload();
  await composer.waitFor();
  await page.goBack();
  await composer.waitFor({ state: 'hidden' });
  await page.getByTestId('INBOX_HEADER').waitFor();
  expect(stage.errors).toEqual([]);
});

test('after two sheets have closed at once the first "back" leaves the conversation', async () => {
  await openNewestChat();
  await press('Templates');
  await search().fill('Kollektion');
  await press('Neue Kollektion');
  await page.getByText('Abmelden: STOP').waitFor();
  await press('Close');
  // Closing both sheets can still be moving through the history. Going back before the current
  // entry has settled would mix the two movements.
  await atRest(() => page.evaluate('history.state.id'));
  await page.goBack();
  await page.getByTestId('COMPOSER').waitFor({ state: 'hidden' });
  await page.getByTestId('INBOX_HEADER').waitFor();
  expect(stage.errors).toEqual([]);
});
