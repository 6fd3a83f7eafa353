import type { Locator } from 'playwright-core';
import { getCustomerName, listOpen, listWritable, page } from './inbox';

// A screen stays in the document while another one covers it. So texts, buttons and rows count only if they are visible.
// If there are several such buttons, the last one belongs to the topmost sheet or screen.

export const shown = (text: string, on = page) => on.getByText(text, { exact: true }).filter({ visible: true });

/** The distance of a text from the top of the page. */
export const getTop = async (text: string) => (await shown(text).last().boundingBox())?.y ?? Number.NaN;

/** Whether a text is on the screen, between the bars at its top and its bottom. */
export async function isInView(text: string) {
  const top = await getTop(text);
  return top > 60 && top < 740;
}

/** A button by its whole name or by a part of it, given as a regular expression. */
export const button = (name: string | RegExp, on = page) =>
  on.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

export const press = (name: string | RegExp, on = page) => button(name, on).click();

/** Leads back to the screen below, like the arrow in its header. */
export const leave = (on = page) => press('Back', on);

/** The rows of the inbox. */
export const rows = (on = page) => on.getByTestId('CONVERSATION_CELL').filter({ visible: true });

/** The conversation that a row of the inbox shows. */
export async function findRecord(row: Locator) {
  const text = await row.innerText();
  const record = listOpen().find(({ contactId }) => text.includes(getCustomerName(contactId)));
  if (!record) throw new Error(`No open conversation belongs to the row "${text}"`);
  return record;
}

/** The search field of a list. */
export const search = () => page.getByPlaceholder('Search').filter({ visible: true });

/** The text field of the composer. */
export const field = (on = page) => on.getByTestId('COMPOSER').getByRole('textbox');

/** The files in the composer, by the buttons that remove them. */
export const pickedFiles = () => page.getByTestId('COMPOSER').getByRole('button', { name: 'Remove' });

/** Opens a conversation from the inbox. */
export async function openChat(customer: string, on = page) {
  await shown(customer, on).first().click();
  await on.getByTestId('COMPOSER').waitFor();
}

/** Whether a press on a row has opened a conversation or a chat. A colleague may have moved it out of reach. */
export const hasOpened = (on = page) =>
  on
    .getByTestId('COMPOSER')
    .filter({ visible: true })
    .waitFor({ timeout: 4000 })
    .then(
      () => true,
      () => false,
    );

/** The id of the open conversation, from the page's address. */
export const getOpenId = () => new URL(page.url()).pathname.split('/').at(-1) ?? '';

/** Opens the newest chat that accepts text, files, replies and reactions. Returns its id. */
export async function openNewestChat(on = page) {
  const [newest] = listWritable('WHATS_APP_CLOUD_DIRECT');
  if (!newest) throw new Error('There is no suitable conversation');
  await openChat(getCustomerName(newest.contactId), on);
  return newest.id;
}

/** The title of the inbox, which opens the drawer. */
export const inboxTitle = (on = page) => on.getByTestId('INBOX_HEADER').getByRole('button').first();

export const drawer = (on = page) => on.getByTestId('DRAWER_MENU');

/** Opens the list of drafts from the drawer. */
export async function openDrafts() {
  await inboxTitle().click();
  await drawer().getByRole('button', { name: 'Designs & Planned' }).click();
  await page.getByTestId('DRAFTS_SCREEN').waitFor();
}

/** Chooses a message to reply to, in the menu that a long press on it opens. */
export async function replyTo(text: string) {
  await shown(text).last().click({ delay: 700 });
  await press('Reply');
  await button('Reply').waitFor({ state: 'hidden' });
}
