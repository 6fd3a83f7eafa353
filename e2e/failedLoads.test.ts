/*
 * Runs one test for each row of a table: a request fails, the screen that needs it is opened, and
 * a retry must bring the content. Unlike tests that begin at the inbox, these call enter()
 * themselves, because the fault has to be in place before the app starts and loads anything.
 */
import type { Locator } from 'playwright-core';
import { beginAnew, enter, getCustomerName, listWritable, page, sandbox } from './support/inbox';
import { button, drawer, inboxTitle, openChat, press, shown } from './support/screen';

beginAnew();

const openProfile = async () => {
  // Without a writable chat the contact id is empty, and no chat can be opened.
  const name = getCustomerName(listWritable()[0]?.contactId ?? '');
  await openChat(name);
  await press(new RegExp(name));
};
const openMenu = async (item: string) => {
  await openChat(getCustomerName(listWritable()[0]?.contactId ?? ''));
  await press('Open menu');
  await press(item);
};
const openTab = (name: string) => page.getByTestId(`${name}_TAB`).click();

// A row holds the words for the title, the request to fail, the steps to the screen and something
// that shows only after loading. The last two are functions, because the table is built before any
// test runs.
test.each<[string, string, open: () => Promise<unknown>, getLoaded: () => Locator]>([
  [
    'the inboxes in the drawer',
    'GET /v5/inboxes',
    () => inboxTitle().click(),
    // The name alone is not enough, because the rows of the inbox behind the drawer show it too.
    () => drawer().getByRole('button', { name: /^Buchhaltung/ }),
  ],
  ['the inboxes for a conversation', 'GET /v5/inboxes', () => openMenu('Move'), () => shown('Buchhaltung')],
  ['the attributes in a profile', 'GET /v2/contact-attributes', openProfile, () => shown('Pinned items')],
  [
    'the fields of a contact',
    'GET /v2/contact-attributes',
    async () => {
      await openProfile();
      await press('Contact information');
    },
    () => shown('Vorname'),
  ],
  [
    'the groups among the colleagues',
    'GET /teamchat/v1/chats/search',
    async () => {
      await openTab('TEAMCHAT');
      await page.getByTestId('TEAMCHAT_FAB').click();
      await page.getByPlaceholder('Search group or user').fill('Lauftreff');
    },
    () => shown('Lauftreff'),
  ],
  [
    'the channels for a report',
    'GET /v1/message-channels',
    async () => {
      await openTab('PROFILE');
      await page.getByTestId('SETTINGS_HELP_BUG_REPORT').click();
      // The category comes first, since the choice of a channel belongs to the category for
      // messages.
      await page.getByTestId('BUG_REPORT_SELECT_CATEGORY').getByRole('button').click();
      await press(/messages/i);
      await page.getByTestId('BUG_REPORT_SELECT_EXTRA').getByRole('button').click();
    },
    () => shown('Tannhof WhatsApp'),
  ],
])('a failed load of %s is shown and can be repeated', async (_, request, open, getLoaded) => {
  // Enough failures to outlast automatic repeats and other screens that send the same request.
  sandbox.control.fault({ request, status: 500, times: 1000 });
  await enter();
  await open();
  await button('Try again').waitFor();
  // Has to happen before the press, or the retry would fail as well.
  sandbox.control.clearFaults();
  await press('Try again');
  await button('Try again').waitFor({ state: 'hidden' });
  await getLoaded().last().waitFor();
});
