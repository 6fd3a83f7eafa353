import { getCustomer, listWritable, page } from './inbox';

// A screen stays in the document while another one covers it. So these functions look for visible elements only, and
// for the last button, which belongs to the topmost screen.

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

/** The text field of the composer. */
export const field = (on = page) => on.getByTestId('COMPOSER').getByRole('textbox');

/** Opens a conversation from the inbox. */
export async function openChat(customer: string, on = page) {
  await shown(customer, on).first().click();
  await on.getByTestId('COMPOSER').waitFor();
}

/** Opens the newest chat that accepts text, files, replies and reactions. Returns its id. */
export async function openNewestChat(on = page) {
  const [newest] = listWritable('WHATS_APP_CLOUD_DIRECT');
  if (!newest) throw new Error('There is no suitable conversation');
  await openChat(getCustomer(newest.contactId), on);
  return newest.id;
}

/** Chooses a message to reply to, in the menu that a long press on it opens. */
export async function replyTo(text: string) {
  await shown(text).last().click({ delay: 700 });
  await press('Reply');
  await button('Reply').waitFor({ state: 'hidden' });
}
