import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getWorkspace, page, stage } from './support/inbox';
import { findRecord, rows } from './support/screen';

beginAtInbox();

/** The role and the name of the focused element, as a screen reader reads them. Undefined if none has the focus. */
async function getFocused() {
  const focused = page.locator(':focus');
  if ((await focused.count()) === 0) return undefined;
  // The element can disappear in this moment.
  const [line = ''] = (await focused.ariaSnapshot({ timeout: 1000 }).catch(() => '')).split('\n');
  return line.replace(/^- '?/, '');
}

/** `control`: the beginning of its role and name, such as `button "Open`. */
async function expectFocus(control: string) {
  await expectSoon(async () => (await getFocused())?.slice(0, control.length), control);
}

/** Presses Tab until the control has the focus. Fails if an element on the way has no name. */
async function tabTo(control: string) {
  const passed: string[] = [];
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    const focused = (await getFocused()) || (await atRest(getFocused));
    // After the last control of the page the browser's own ones follow.
    if (focused === undefined) continue;
    expect(focused).toMatch(/^[\w-]+ "/);
    if (focused.startsWith(control)) return;
    passed.push(focused);
  }
  throw new Error(`Tab does not reach ${control}, only ${passed.join(', ')}`);
}

async function press(control: string, key = 'Enter') {
  await tabTo(control);
  await page.keyboard.press(key);
}

const sheet = () => page.getByRole('dialog');

/** Expects the focus on the menu's button, to which it returns whenever something opened from the menu was closed. */
async function chooseFromMenu(entry: string) {
  await sheet().waitFor({ state: 'detached' });
  await expectFocus('button "Open menu"');
  await page.keyboard.press('Enter');
  await sheet().waitFor();
  await press(entry);
}

/** The newest WhatsApp conversation, with a colleague to whom it can be assigned. */
async function pickConversation() {
  const isChat = { has: page.getByRole('img', { name: 'WhatsApp' }) };
  const record = await findRecord(rows().filter(isChat).first());
  const colleague = [...getWorkspace().members.values()].find(
    ({ id, inboxIds }) => inboxIds.includes(record.inboxId) && !record.assignedUserIds.includes(id),
  );
  if (!colleague) throw new Error('There is nobody to assign');
  return { record, customer: getCustomerName(record.contactId), colleague };
}

test('the keyboard alone is enough to find, answer, note, assign and finish a conversation', async () => {
  const { record, customer, colleague } = await pickConversation();
  const { timelines } = getWorkspace();
  const getTexts = () => JSON.stringify(timelines.get(record.id));

  await tabTo('textbox "Search"');
  await page.keyboard.type(customer);
  await page
    .getByRole('button', { name: `WhatsApp ${customer}` })
    .first()
    .waitFor();
  await press(`button "WhatsApp ${customer}`);
  // The chat first scrolls to the message that the search has found.
  await atRest(() => page.getByTestId('HIGHLIGHT').boundingBox());

  await tabTo('button "More actions: ');
  // The oldest message has the focus now, so the chat has to scroll to it and to stay there.
  expect((await atRest(() => page.locator(':focus').boundingBox()))?.y).toBeGreaterThan(0);
  await page.keyboard.press('Enter');
  await sheet().waitFor();
  await page.keyboard.press('Escape');
  await sheet().waitFor({ state: 'detached' });
  await expectFocus('button "More actions: ');

  await tabTo('textbox "Write a message"');
  await page.keyboard.type('We are on it');
  await page.keyboard.press('Enter');
  await expectSoon(() => getTexts().includes('We are on it'), true);

  await tabTo('button "Open menu"');
  await chooseFromMenu('button "Note"');
  await expectFocus('textbox "Write a note"');
  await page.keyboard.press('Escape');
  await chooseFromMenu('button "Note"');
  await expectFocus('textbox "Write a note"');
  await page.keyboard.type('Call on Monday');
  await press('button "Send"');
  await expectSoon(() => getTexts().includes('Call on Monday'), true);

  await chooseFromMenu('button "Assign"');
  await expectFocus('searchbox "Search"');
  await page.keyboard.type(colleague.lastName);
  await press(`checkbox "${colleague.firstName} ${colleague.lastName}`, 'Space');
  await press('button "Assign"');
  await expectSoon(() => record.assignedUserIds.includes(colleague.id), true);

  await chooseFromMenu('button "Done"');
  await expectSoon(() => record.status, 'DONE');
  await sheet().waitFor({ state: 'detached' });
  await expectFocus('button "Open menu"');
  expect(stage.errors).toEqual([]);
});

test('the keyboard does not reach what is covered, and Escape closes one thing after the other', async () => {
  await press('button "All conversations"');
  await expectFocus('dialog "Inboxes"');
  await page.keyboard.press('Shift+Tab');
  expect(await page.getByTestId('DRAWER_MENU').locator(':focus').count()).toBe(1);
  await page.keyboard.press('Escape');
  await expectFocus('button "All conversations"');

  await press('checkbox "Select conversation', 'Space');
  await press('button "Label"');
  await expectFocus('searchbox "Search"');
  await page.keyboard.press('Escape');
  // The selection is still there.
  await expectFocus('button "Label"');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Label', exact: true }).waitFor({ state: 'detached' });

  await press('tab "Reviews"');
  await page.getByRole('link').first().waitFor();
  await press('link "');
  await page.getByRole('button', { name: 'Back' }).waitFor();
  await page.keyboard.press('Escape');
  await expectFocus('link "');
  expect(stage.errors).toEqual([]);
});
