/*
 * Goes through the form that starts a conversation, in a page with touch, and compares what
 * arrives in the sandbox with the contacts, channels and conversations of its workspace. The hook
 * opens the form before each test, so a test begins with the search field on screen. From there
 * the path leads over a contact and a channel to the composer, where `sendMessage` takes over in
 * the tests that send something. Some tests change the workspace or set a fault first, and the
 * order of those steps decides which answer the app gets.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getSentMessages, getWorkspace, page, sandbox, stage } from './support/inbox';
import { button, field, isInView, leave, press, shown } from './support/screen';
import { scroll } from './support/scroll';

beginAtInbox({ hasTouch: true });
// `search` is declared further down as a constant. The hook may use it because it runs after the
// whole module has been evaluated.
beforeEach(async () => {
  await page.getByTestId('INBOX_FAB').click();
  await search().waitFor();
});

/**
 * These locators are functions so that each call reads the current value of the imported `page`.
 */
const search = () => page.getByRole('searchbox', { name: /Search by name/ });
/**
 * A string matches any part of the accessible name and ignores case, so an address alone finds the
 * row of its contact. A pattern such as /@/ matches every row with an address, which is why
 * callers then add `first()`.
 */
const option = (name: string | RegExp) => page.getByRole('radio', { name });
const address = () => page.getByRole('textbox', { name: 'Email or phone number' });

/**
 * Sends a text from the open composer and returns the message that the sandbox received. It
 * expects exactly one sent message in total, so it suits one call per test.
 */
async function sendMessage(text: string) {
  await field().fill(text);
  // The message has to be visible before the platform has received it.
  const visible = Promise.withResolvers<void>();
  // The route has to be in place before the press. It holds the request until the text is on
  // screen: if the app waited for the answer before showing the text, `waitFor` would time out.
  // Once the promise is resolved, later requests pass without a delay.
  await page.route('**/v4/messages', async (route) => {
    await visible.promise;
    await route.continue();
  });
  await press('Send');
  await page.getByText(text).waitFor();
  visible.resolve();
  await expectSoon(() => getSentMessages().length, 1);
  return getSentMessages()[0];
}

// Both conversations share a channel but have different contacts, so a wrong receiver can only
// come from the contact that was chosen first.
test('a contact is found by phone number in any format, and the message goes to the contact chosen last', async () => {
  const { conversations, contacts, channels } = getWorkspace();
  const soon = new Date(Date.now() + 3_600_000).toISOString();
  const all = [...conversations.values()].filter(({ type }) => type === 'WHATS_APP');
  const [first] = all;
  const second = all.find((one) => one.channelId === first?.channelId && one.contactId !== first.contactId);
  const channel = channels.get(first?.channelId ?? '')?.name ?? '';
  const getNumber = (contactId = '') => contacts.get(contactId)?.handles.find(({ phone }) => phone)?.phone ?? '';
  // This changes the conversation inside the workspace, as `second` is the very object that the
  // map holds. The time is one hour ahead (3,600,000 ms). Without a second conversation the values
  // go to a throwaway object, and the later steps fail.
  Object.assign(second ?? {}, { openUntil: soon });

  // First choose another contact on the same channel.
  await page.keyboard.type(`0${getNumber(first?.contactId).slice(3, 7)} ${getNumber(first?.contactId).slice(7)}`);
  // For a stored number +491234567890, the text typed above is "01234 567890": the first three
  // characters are replaced by a zero, and a gap follows the next four. The row still carries the
  // number as it is stored.
  await option(getNumber(first?.contactId)).click();
  await press('Select');
  await press('Start conversation');
  await page.getByRole('alert').getByText('Please select a channel').waitFor();
  await page.getByText('Select a channel', { exact: true }).click();
  await option(channel).click();
  await press('Select');
  await shown(channel).last().waitFor();

  // Escape leads back to the search, which still has its text.
  await page.keyboard.press('Escape');
  // The part from the eighth character on ("567890" in the example) was typed without a gap, so it
  // can be compared as it is.
  expect(await search().inputValue()).toContain(getNumber(first?.contactId).slice(7));
  expect(await search().evaluate((field) => field === document.activeElement)).toBe(true);
  await search().fill(getNumber(second?.contactId));
  await option(getNumber(second?.contactId)).click();
  await press('Select');
  // The channel was chosen for the first contact and is not chosen again. It has to be kept when
  // the contact changes.
  await page.getByRole('button', { name: 'From' }).getByText(channel).waitFor();
  await press('Start conversation');

  // This contact already has a conversation on the channel, so the message must name that
  // conversation and not a pair of channel and contact handle.
  expect((await sendMessage('Ihr Sessel ist da'))?.receiver).toEqual({
    type: 'CONVERSATION',
    conversationId: second?.id,
  });
  await leave();
  await page.getByTestId('INBOX_FAB').waitFor();
  expect(stage.errors).toEqual([]);
});

// The address is refused first for its form and then by the server, and the same form has to
// survive both.
test('a new contact gets a mail with a subject, and a failure to save the contact keeps the form', async () => {
  await page.getByText('Start a new conversation').click();
  await address().waitFor();
  // The text goes to whatever has the focus, so this also proves that the address field is focused
  // on opening. The address is still invalid because its domain has no ending.
  await page.keyboard.type('nele@neukundin');
  await press('Continue');
  await page.getByText('Please enter a valid email or phone number').waitFor();
  await page.keyboard.type('.example');
  await address().press('Enter');
  await page.keyboard.type('Nele');
  sandbox.control.fault({ request: 'POST /v1/contacts', status: 503 });
  await press('Continue');
  await page.getByRole('alertdialog').waitFor();
  // Escape may close the alert but not the form behind it, whose address is read next.
  await page.keyboard.press('Escape');
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  expect(await address().inputValue()).toBe('nele@neukundin.example');
  await press('Continue');

  await option('hallo@tannhof.example').click();
  await press('Select');
  await page.getByRole('textbox', { name: 'Subject' }).fill('Ihr Sofa');
  // The second click of the pair must not start another conversation. The count at the end of the
  // test would show it.
  await button('Start conversation').dblclick();
  const { receiver, payload } = (await sendMessage('Guten Tag Nele')) ?? {};

  const { contacts, channels, conversations } = getWorkspace();
  // Collects all matches instead of the first, so that a contact saved twice, once per press of
  // "Continue", is noticed.
  const added = [...contacts.values()].filter(({ firstName }) => firstName === 'Nele');
  const [handle] = added[0]?.handles ?? [];
  const channel = [...channels.values()].find(({ name }) => name === 'hallo@tannhof.example');
  expect(added).toHaveLength(1);
  expect(handle?.email).toBe('nele@neukundin.example');
  // There was no conversation with the new contact yet, so the receiver consists of the channel
  // and the contact's handle.
  expect(receiver).toEqual({
    type: 'CHANNEL_AND_CONTACT_HANDLE',
    channelId: channel?.id,
    contactHandleId: handle?.id,
  });
  expect(payload).toMatchObject({ payload: 'Guten Tag Nele', subject: 'Ihr Sofa' });
  expect([...conversations.values()].filter(({ contactId }) => contactId === added[0]?.id)).toHaveLength(1);
});

test('the address of an existing contact leads to this contact, and a failed search shows an error', async () => {
  const known = [...getWorkspace().contacts.values()].find(({ handles }) => handles.some(({ email }) => email));
  const email = known?.handles.find((one) => one.email)?.email ?? '';
  await page.getByText('Start a new conversation').click();
  await address().fill(email);
  // Set before the press, as this is the request by which the app looks up the address.
  sandbox.control.fault({ request: 'GET /v2/contacts/contact-handles', status: 503 });
  await press('Continue');
  await page.getByRole('alert').filter({ visible: true }).waitFor();
  // A failed search must not look like a search without matches, or the user would take the
  // contact for a new one.
  expect(await page.getByText('No search result').count()).toBe(0);
  await press('Try again');
  await option(email).waitFor();
  // After the repeated request the user is back at the search, with the address as its text and
  // the contact in the list.
  expect(await search().inputValue()).toBe(email);
  expect(await page.getByText(`${known?.firstName} ${known?.lastName}`).last().isVisible()).toBe(true);
});

test('a contact that a colleague adds after the search is found once its address turns out to be taken', async () => {
  const { contacts } = getWorkspace();
  const [id, known] = [...contacts].find(([, { handles }]) => handles.some(({ email }) => email)) ?? [];
  const email = known?.handles.find((one) => one.email)?.email ?? '';
  // The contact is missing while the app searches, and comes back after the empty result has been
  // shown. Restored any earlier, it could be found by the first search, and the test would prove
  // nothing.
  contacts.delete(id ?? '');
  await search().fill(email);
  await page.getByText('No search result').waitFor();

  if (id && known) contacts.set(id, known);
  await page.getByText('Start a new conversation').click();
  await address().fill(email);
  // The app has just seen an empty result for this same address. It must not rely on that any
  // more, but has to list the contact.
  await press('Continue');
  await option(email).waitFor();
});

test('another search shows its best matches, however far the contacts were scrolled', async () => {
  // This entry serves as the mark for the start of the list: it is in view there and gone after
  // scrolling.
  const isAtStart = () => isInView('Start a new conversation');
  await search().fill('a');
  await option(/@/).first().waitFor();
  await scroll(page, 1500);
  // Makes sure that the list has really moved. Otherwise the last check would pass even if a new
  // search left the position alone.
  await expectSoon(isAtStart, false);
  await search().fill('an');
  await expectSoon(isAtStart, true);
});

test('a mail that was begun but not sent is continued with its subject', async () => {
  const { contacts } = getWorkspace();
  const handles = [...contacts.values()].flatMap((contact) => contact.handles);
  // A handle without a conversation is needed, so that both rounds go through the choice of a
  // channel and the subject.
  const email = handles.find((handle) => handle.email && !handle.hasConversation)?.email ?? '';
  const subject = page.getByRole('textbox', { name: 'Subject' });
  const chooseAddress = async () => {
    await search().fill(email);
    await option(email).click();
    await press('Select');
    await page.getByText('Select a channel', { exact: true }).click();
    await option('hallo@tannhof.example').click();
    await press('Select');
  };
  await chooseAddress();
  await subject.fill('Ihr Sofa');
  await press('Start conversation');
  await field().fill('Guten Tag');
  // Leaves without sending, so the text and the subject exist only as a draft when the form is
  // opened again.
  await leave();

  await page.getByTestId('INBOX_FAB').click();
  await chooseAddress();
  // The subject is back as soon as the same address and channel are chosen, before the
  // conversation is started. The text follows in the composer.
  expect(await subject.inputValue()).toBe('Ihr Sofa');
  await press('Start conversation');
  await shown('Subject: Ihr Sofa').waitFor();
  expect(await field().inputValue()).toBe('Guten Tag');
});

test('the next step is not shifted if one of its fields gets the focus while it slides in', async () => {
  await search().fill('a');
  await option(/@/).first().click();
  // The click and the focus run inside the page, one frame apart, so the focus falls into the
  // animation. Separate calls from the test could come too late. If the field does not exist by
  // then, nothing is focused and the next check fails.
  await button('Select').evaluate((select: HTMLElement) => {
    select.click();
    requestAnimationFrame(() => document.querySelector<HTMLElement>('[placeholder="Subject"]')?.focus());
  });
  const subject = page.getByRole('textbox', { name: 'Subject' });
  await expectSoon(() => subject.evaluate((field) => field === document.activeElement), true);
  // A browser scrolls a focused field into view, which could leave the step displaced for good. So
  // the position is measured once it has settled, and the left edge must lie inside the window.
  expect(await atRest(async () => (await subject.boundingBox())?.x)).toBeGreaterThan(0);
});
