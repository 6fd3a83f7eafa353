import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

beginAtInbox();

/** What has the focus, as a screen reader tells of it: its role, then its name. */
async function getFocused() {
  const [line = ''] = (await page.locator(':focus').ariaSnapshot()).split('\n');
  return line.replace(/^- '?/, '');
}

/** Goes on with Tab to a control. Whatever lies on the way must have a name. */
async function tabTo(control: RegExp) {
  const passed: string[] = [];
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    // Past the last control the browser's own come.
    if ((await page.locator(':focus').count()) === 0) continue;
    const focused = await getFocused();
    expect(focused).toMatch(/^[\w-]+ "/);
    if (control.test(focused)) return;
    passed.push(focused);
  }
  throw new Error(`No way to ${control} past ${passed.join(', ')}`);
}

async function press(control: RegExp, key = 'Enter') {
  await tabTo(control);
  await page.keyboard.press(key);
}

const sheet = () => page.getByRole('dialog');

/** The focus comes back to the menu's button after everything that was opened from there. */
async function chooseFromMenu(entry: RegExp) {
  await sheet().waitFor({ state: 'detached' });
  await expectFocus(/^button "Open menu"/);
  await page.keyboard.press('Enter');
  await sheet().waitFor();
  await press(entry);
}

async function expectFocus(control: RegExp) {
  let focused = '';
  for (let tries = 0; tries < 60 && !control.test(focused); tries++) {
    await page.waitForTimeout(50);
    if (await page.locator(':focus').count()) focused = await getFocused();
  }
  expect(focused).toMatch(control);
}

async function expectSoon(read: () => unknown, expected: unknown) {
  for (let tries = 0; tries < 100 && read() !== expected; tries++) await page.waitForTimeout(50);
  expect(read()).toBe(expected);
}

/** The newest conversation in which the customer can be answered freely. */
async function pickConversation() {
  const isChat = { has: page.getByRole('img', { name: 'WhatsApp' }) };
  const text = await page.getByTestId('CONVERSATION_CELL').filter(isChat).first().innerText();
  const { contacts, conversations, members } = getWorkspace();
  const nameOf = (id: string) => {
    const { firstName, lastName } = contacts.get(id) ?? {};
    return `${firstName} ${lastName}`;
  };
  const record = [...conversations.values()].find(
    ({ status, contactId }) => status === 'OPEN' && text.includes(nameOf(contactId)),
  );
  const colleague = [...members.values()].find(
    ({ id, inboxIds }) => record && inboxIds.includes(record.inboxId) && !record.assignedUserIds.includes(id),
  );
  if (!record || !colleague) throw new Error(`Whose row is this? ${text}`);
  return { record, customer: nameOf(record.contactId), colleague };
}

test('a conversation is found, read, answered, noted, assigned and finished by keyboard alone', async () => {
  const { record, customer, colleague } = await pickConversation();
  const { timelines } = getWorkspace();
  const getTexts = () => JSON.stringify(timelines.get(record.id));

  await tabTo(/^textbox "Search"/);
  await page.keyboard.type(customer);
  await page
    .getByRole('button', { name: `WhatsApp ${customer}` })
    .first()
    .waitFor();
  await press(new RegExp(`^button "WhatsApp ${customer}`));
  await page.getByTestId('COMPOSER').waitFor();

  await press(/^button "More actions: /);
  await sheet().waitFor();
  await page.keyboard.press('Escape');
  await sheet().waitFor({ state: 'detached' });
  await expectFocus(/^button "More actions: /);

  await tabTo(/^textbox "Write a message"/);
  await page.keyboard.type('We are on it');
  await page.keyboard.press('Enter');
  await expectSoon(() => getTexts().includes('We are on it'), true);

  await tabTo(/^button "Open menu"/);
  await chooseFromMenu(/^button "Note"/);
  await expectFocus(/^textbox "Write a note"/);
  await page.keyboard.press('Escape');
  await chooseFromMenu(/^button "Note"/);
  await expectFocus(/^textbox "Write a note"/);
  await page.keyboard.type('Call on Monday');
  await press(/^button "Send"/);
  await expectSoon(() => getTexts().includes('Call on Monday'), true);

  await chooseFromMenu(/^button "Assign"/);
  await expectFocus(/^searchbox "Search"/);
  await page.keyboard.type(colleague.lastName);
  await press(new RegExp(`^checkbox "${colleague.firstName} ${colleague.lastName}`), 'Space');
  await press(/^button "Assign"/);
  await expectSoon(() => record.assignedUserIds.includes(colleague.id), true);

  await chooseFromMenu(/^button "Done"/);
  await expectSoon(() => record.status, 'DONE');
  await sheet().waitFor({ state: 'detached' });
  await expectFocus(/^button "Open menu"/);
  expect(stage.errors).toEqual([]);
});
