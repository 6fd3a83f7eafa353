/*
 * Takes WhatsApp templates from the search to the sent message or the composer.
 * `findConversations` picks a conversation in the needed state, `open` loads it by its address,
 * and `choose` finds a template and waits for its screen. The outcome is read both on the page and
 * from `getSentMessages`, so that a message sent twice or too early is noticed.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getSentMessages, getWorkspace, listOpen, page, sandbox, stage } from './support/inbox';
import { button, field, leave, press, search } from './support/screen';

beginAtInbox();

/** WhatsApp conversations that accept any text (`isWritable`) or only templates, with the customer's first name. */
function findConversations(isWritable: boolean) {
  const now = Date.now();
  /** Not a conversation that closes during the test. */
  const isWanted = (end: number) => (isWritable ? end > now + 600_000 : end < now);
  // A missing or unreadable end gives NaN, which becomes 0 and counts as long past. A conversation
  // that closes in five minutes belongs to neither group: it is still open, but has less than the
  // 600,000 ms (ten minutes) that a writable one needs.
  return listOpen()
    .filter(({ type, openUntil }) => type === 'WHATS_APP' && isWanted(Date.parse(openUntil ?? '') || 0))
    .map(({ id, contactId }) => ({ id, firstName: getWorkspace().contacts.get(contactId)?.firstName }));
}

const open = (id?: string) => page.goto(`${new URL(page.url()).origin}/inbox/${id}`);
/**
 * The words may lack their umlauts, as "angekundigt" has to find "angekündigt". The screen that
 * follows ends in Send or Select, depending on the template, so either one completes the wait.
 */
async function choose(words: string, title: string) {
  await search().fill(words);
  await press(title);
  await button('Send').or(button('Select')).waitFor();
}

test('a template is sent once, and only when all its fields are filled in', async () => {
  const [conversation] = findConversations(false);
  await open(conversation?.id);
  await press('WhatsApp template');
  await choose('angekundigt', 'Lieferung angekündigt');
  expect(await page.getByLabel('Vorname').inputValue()).toBe(conversation?.firstName);

  // The first empty field gets the focus when the screen has opened, and Enter moves it to the next one.
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label')?.includes('Datum'));
  await page.keyboard.type('Montag');
  // Only the first name and the date are filled in at this point. The attempt must end in the
  // notice and send nothing, or the list of sent messages below would have two entries.
  await press('Send');
  await page.getByText('Please fill in the text variables.').waitFor();
  await page.getByLabel('Datum').press('Enter');
  await page.keyboard.type('9 und 12 Uhr');
  // The second click comes before the screen has closed and must not send the template again. The
  // list is read through `atRest` to give a duplicate time to arrive.
  await button('Send').dblclick();
  await page.getByText(`Hallo ${conversation?.firstName}, wir liefern am Montag zwischen 9 und 12 Uhr.`).waitFor();
  await button('WhatsApp template').waitFor();
  expect(await atRest(getSentMessages)).toEqual([
    {
      receiver: { type: 'CONVERSATION', conversationId: conversation?.id },
      payload: expect.objectContaining({ variableValues: [conversation?.firstName, 'Montag', '9 und 12 Uhr'] }),
    },
  ]);
  expect(stage.errors).toEqual([]);
});

test('a refused template opens again with its values and for the same customer', async () => {
  const [first] = findConversations(false);
  await open(first?.id);
  await press('WhatsApp template');
  await choose('verfolgen', 'Sendung verfolgen');
  await page.getByPlaceholder('DE4711').fill('DE0815');
  // Escape closes the template before it is sent. The field is not filled in again after
  // reopening, yet DE0815 is expected at the end, so the value has to outlast the closing.
  await page.keyboard.press('Escape');
  await press('Sendung verfolgen');
  await button('Send').waitFor();
  // The delay of 1.5 seconds lets the test get back to the inbox before the refusal comes. Trying
  // again from there has to find the right customer without an open conversation.
  sandbox.control.fault({ request: 'POST /v4/messages', status: 503, delay: 1500 });
  await press('Send');
  await page.getByText(`Ihr Paket ist unterwegs, ${first?.firstName}!`).waitFor();
  await leave();
  await page.getByTestId('INBOX_TAB').waitFor();

  await page.getByText('Message was not sent.').waitFor();
  await press('Try again');
  expect(await page.getByPlaceholder('DE4711').inputValue()).toBe('DE0815');
  await press('Send');
  // The refused attempt is not among the sent messages, so a single one is expected after the
  // second try.
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()).toMatchObject([
    {
      receiver: { conversationId: first?.id },
      payload: { variableValues: [first?.firstName], dynamicUrlButtonSuffixes: ['DE0815'] },
    },
  ]);
});

test('the text of a simple template is added to the composer after the typed text', async () => {
  const [conversation] = findConversations(true);
  await open(conversation?.id);
  await field().fill('Guten Tag!');
  await press('Templates');
  await search().waitFor();
  // Closing the search without a choice must leave the composer as it was. The final text shows
  // this, as it has the greeting once, then a line break and the template.
  await page.keyboard.press('Escape');
  await search().waitFor({ state: 'hidden' });
  await press('Templates');
  await choose('offnungszeiten', 'Außerhalb der Öffnungszeiten');
  await press('Select');
  await search().waitFor({ state: 'hidden' });
  expect(await field().inputValue()).toBe(
    `Guten Tag!\nHallo ${conversation?.firstName}, wir sind ab 9 Uhr wieder für Sie da 🌙`,
  );
  // Select only fills the composer, so nothing may have been sent by now.
  expect(getSentMessages()).toEqual([]);
});
