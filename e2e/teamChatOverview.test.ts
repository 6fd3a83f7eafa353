/*
 * Checks the list of team chats and its search: failed loading, collapsing, archiving, opening
 * results and joining a group. The tests prepare the sandbox's data or faults, act on the page and
 * then wait for rows or messages. Where something must be absent or stay in place, they first wait
 * for a sign that the page has finished loading, or watch for longer.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getWorkspace, page, sandbox, stage } from './support/inbox';
import { field, isInView, leave, press } from './support/screen';
import { OLD_TEXT } from './support/writeOldMessage';

beginAtInbox();

const row = (name: string) => page.getByTestId('TEAMCHAT_ROW').filter({ hasText: name, visible: true });

test('a failed load can be repeated, and a collapsed section stays collapsed after a reload', async () => {
  // Both failures are used up by the time Try again is pressed, so one press is enough to get the
  // list.
  sandbox.control.fault({ request: 'GET /teamchat/v1/chats', status: 500, times: 2 });
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Try again' }).click();
  await row('Lieferplanung').waitFor();

  await press(/^Groups/);
  await row('Lieferplanung').waitFor({ state: 'detached' });
  await page.reload();
  await page.getByRole('button', { name: 'Direct messages' }).last().waitFor();
  // This row belongs to the section that stays open. Waiting for it proves that the chats have
  // loaded, as otherwise the count of 0 below would also hold for a page that is still empty.
  await row('Jana Petersen (You)').waitFor();
  expect(await atRest(() => row('Lieferplanung').count())).toBe(0);
});

test('an archived chat returns with the next message', async () => {
  await page.getByTestId('TEAMCHAT_TAB').click();
  await row('Henrik Claasen').click({ delay: 700 });
  await page.getByText('Archive entertainment').click();
  await row('Henrik Claasen').waitFor({ state: 'detached' });
  const { chats, members } = getWorkspace();
  const chat = [...chats.values()].find(
    ({ type, memberIds }) => type === 'DIRECT' && members.get(memberIds[1] ?? '')?.firstName === 'Henrik',
  );
  // When the menu has closed, the app loads the list again. The message must arrive after that.
  await atRest(() => sandbox.control.received('GET /teamchat/*').length, 1500);
  sandbox.control.colleagueWrites({ chatId: `${chat?.id}`, text: 'Noch etwas' });
  await row('Henrik Claasen').waitFor();
});

test('a search result opens the chat at an old message, an answer shows, and going back shows the results again', async () => {
  const longest = [...getWorkspace().chatItems.values()].reduce((a, b) => (b.length > a.length ? b : a));
  // Skips the oldest quarter: with 90 items, 22.5 is cut to 22 and the search starts at index 22.
  // The message is then far from the newest ones. A reply would not do, as it shows in its thread
  // and not in the chat.
  const old = longest.slice(longest.length / 4).find((item) => item.type === 'MESSAGE' && !item.parentId);
  // The text is replaced before the tab is opened. As no other message has it, the click on the
  // result below finds exactly one element, which Playwright requires.
  Object.assign(old ?? {}, { text: OLD_TEXT });
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByTestId('TEAMCHAT_SCREEN').getByRole('textbox', { name: 'Search' }).click();
  await page.keyboard.type(OLD_TEXT);
  const result = page.getByTestId('SEARCH_RESULT').filter({ hasText: OLD_TEXT });
  await result.click();
  // While the results are still visible, `isInView` could find the text in the result row instead
  // of the chat. They only need to be hidden, since going back shows them again.
  await result.waitFor({ state: 'hidden' });
  await expectSoon(() => isInView(OLD_TEXT), true);
  await field().fill('Ich kümmere mich');
  await field().press('Enter');
  await expectSoon(() => isInView('Ich kümmere mich'), true);
  // The answer was in view a moment ago. This second look makes sure that it is not pushed away by
  // messages that load afterwards.
  expect(await atRest(() => isInView('Ich kümmere mich'), 1500)).toBe(true);
  await leave();
  await result.waitFor();
  expect(stage.errors).toEqual([]);
});

test('a found group that the user does not belong to is joined when it opens', async () => {
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByTestId('TEAMCHAT_SCREEN').getByRole('textbox', { name: 'Search' }).click();
  await page.keyboard.type('Lauftreff');
  await page.getByTestId('SEARCH_RESULT').filter({ hasText: 'Join' }).click();
  await page.getByText('Jana Petersen has joined the group').waitFor();
  await page.getByPlaceholder('Message to Lauftreff').waitFor();
  expect(stage.errors).toEqual([]);
});
