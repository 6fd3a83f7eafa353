/*
 * Checks what a touch user can do to conversations from the inbox list and from an open
 * conversation. A test first picks rows by their position, which yields a conversation's record
 * together with a locator that follows its row. It then acts through swipes, menus, the selection
 * toolbar or plain presses, and compares two sides: what the page shows and what the sandbox has
 * stored or received. The two need not change at the same moment, so records are polled with
 * `expectSoon`, while `atRest` serves for values that must have settled.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getMember, getWorkspace, page, sandbox, stage } from './support/inbox';
import { putFinger } from './support/putFinger';
import { findRecord, getOpenId, press, rows, search, shown } from './support/screen';

const DAY = 24 * 3_600_000;

beginAtInbox({ hasTouch: true });
beforeEach(async () => {
  await rows().first().waitFor();
});

const tick = (role: 'checkbox' | 'radio', name: string) => page.getByRole(role, { name }).click();
const count = (request: string) => sandbox.control.received(request).length;

/** Returns the conversation of a row, and the row, which is found by the customer's name even after it has moved. */
async function pick(position: number) {
  // The position counts only at this moment. A locator is evaluated anew at each use, so
  // `nth(position)` would mean another conversation once a row above has left the list. The
  // customer's name has to occur in one row only, or actions on `row` would fail for matching
  // several.
  const record = await findRecord(rows().nth(position));
  const row = rows().filter({ hasText: getCustomerName(record.contactId) });
  /** Shows the buttons behind the row. */
  const swipe = async () => {
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // The place is measured at each swipe because rows move up when others leave. For a row at y =
    // 200 the finger goes from (330, 240) to (150, 240), 180 pixels to the left.
    const { y = 0 } = (await row.boundingBox()) ?? {};
    const finger = await putFinger(page, { x: 330, y: y + 40 });
    await finger.moveTo({ x: 150, y: y + 40 });
    await finger.lift();
  };
  const openMenu = async () => {
    await swipe();
    await press('More actions');
    await page.getByRole('dialog').waitFor();
  };
  return { record, row, swipe, openMenu };
}

test('the menu of a swiped row assigns, labels, moves, snoozes and finishes its conversation', async () => {
  const { members, labels, inboxes } = getWorkspace();
  const { record, row, openMenu } = await pick(2);
  // The colleague, the label and the inbox must be ones that the conversation does not have yet.
  // Otherwise the checks below would hold before anything was changed.
  const colleague = [...members.values()].find(
    ({ id, inboxIds }) => inboxIds.includes(record.inboxId) && !record.assignedUserIds.includes(id),
  );
  const label = [...labels.values()].find(
    ({ id, type, parentId }) => type === 'LABEL' && !parentId && !record.labelIds.includes(id),
  );
  const inbox = [...inboxes.values()].find(({ id }) => id !== record.inboxId && getMember().inboxIds.includes(id));
  if (!colleague || !label || !inbox) throw new Error('There is nothing to choose');

  await openMenu();
  await press('Assign');
  await tick('checkbox', `${colleague.firstName} ${colleague.lastName}`);
  await press('Assign');
  await expectSoon(() => record.assignedUserIds.includes(colleague.id), true);

  await openMenu();
  await press('Label');
  await tick('checkbox', label.name);
  await press('Save');
  await row.getByText(label.name).waitFor();
  await expectSoon(() => record.labelIds.includes(label.id), true);

  await openMenu();
  await press('Move');
  await tick('radio', inbox.name);
  await press('Move');
  await row.getByText(inbox.name).waitFor();
  await expectSoon(() => record.inboxId, inbox.id);

  await openMenu();
  await press('Remember later');
  await page.getByRole('button', { name: /^1 day/ }).click();
  await row.waitFor({ state: 'detached' });
  await expectSoon(() => record.status, 'SNOOZED');
  // Allows three hours (DAY / 8) either way: 26 hours from now passes, 20 hours is four off and
  // fails. Without a date, `Date.parse('')` gives NaN, which fails too.
  expect(Math.abs(Date.parse(record.snoozedUntil ?? '') - Date.now() - DAY)).toBeLessThan(DAY / 8);

  const other = await pick(0);
  await other.openMenu();
  await page.getByRole('button', { name: 'Done', exact: true }).dblclick();
  await other.row.waitFor({ state: 'detached' });
  await expectSoon(() => other.record.status, 'DONE');
  // Snoozing goes to the address of the single conversation, so the status request counted here
  // comes from the double click on "Done". Waiting for rest gives a second request time to arrive.
  expect(await atRest(() => count('PATCH /v1/conversations/status'))).toBe(1);
  expect(stage.errors).toEqual([]);
});

test('only one row stays swiped open, none after a look at another tab, and a slow double tap on its button finishes only its conversation', async () => {
  const [first, second] = [await pick(0), await pick(1)];
  const done = page.getByRole('button', { name: 'Done', exact: true });
  await first.swipe();
  await done.waitFor();
  await second.swipe();
  // Both rows can show the button for a moment, and the second one may not show it yet.
  const isBehindSecond = async () => {
    // `evaluateAll` takes however many buttons there are, whereas `boundingBox` on this locator
    // would throw while both rows show one.
    const tops = await done.evaluateAll((buttons) => buttons.map((button) => button.getBoundingClientRect().top));
    const row = await second.row.boundingBox();
    // The distance tells whose button it is: tops of 310 and 300 belong together, while 220 is 80
    // away from 300 and belongs to another row.
    return tops.length === 1 && Math.abs((tops[0] ?? 0) - (row?.y ?? 0)) < 40;
  };
  await expectSoon(isBehindSecond, true);

  const openTab = (position: number) => page.getByTestId('CONVERSATION_TAB_ROUTE').nth(position).click();
  await openTab(1);
  await openTab(0);
  expect(await atRest(() => done.count())).toBe(0);
  await second.swipe();
  await expectSoon(isBehindSecond, true);

  // The spot is kept from before the first tap, because the button disappears with its row and the
  // second tap must land on the same place.
  const { x = 0, y = 0 } = (await done.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 20, y + 20);
  await second.row.waitFor({ state: 'detached' });
  // Time passes between the taps of a slow double tap. The second one hits the next row, which has moved up meanwhile.
  await page.waitForTimeout(100);
  await page.touchscreen.tap(x + 20, y + 20);
  await expectSoon(() => second.record.status, 'DONE');
  expect(first.record.status).toBe('OPEN');
  // A conversation would open only after a moment.
  expect(await atRest(() => new URL(page.url()).pathname)).toBe('/');
  expect(count('PATCH /v1/conversations/status')).toBe(1);
});

test('directly after a colleague has finished a conversation, a press opens the next one', async () => {
  const [first, second] = [await pick(0), await pick(1)];
  sandbox.control.colleagueChangesStatus({ conversationId: first.record.id, status: 'DONE' });
  await first.row.waitFor({ state: 'detached' });
  await second.row.click();
  await expectSoon(getOpenId, second.record.id);
});

test('selected conversations are finished with one request', async () => {
  const [first, second, third] = [await pick(0), await pick(1), await pick(2)];
  // Holding the button for 700 ms makes it a long press, which starts the selection. From then on
  // a press on a row selects or deselects it instead of opening it.
  await first.row.click({ delay: 700 });
  await page.getByText('1 Chat selected').waitFor();
  await second.row.click();
  await third.row.locator('..').getByRole('checkbox', { name: 'Select conversation' }).click();
  await page.getByText('3 Chats selected').waitFor();
  await second.row.click();
  await page.getByText('2 Chats selected').waitFor();

  // Going back from a screen above the list leaves the selection as it is.
  await page.getByRole('toolbar').getByRole('button', { name: 'Assign' }).click();
  await search().waitFor();
  await page.keyboard.press('Escape');
  await search().waitFor({ state: 'detached' });
  await page.getByText('2 Chats selected').waitFor();

  await page.getByRole('toolbar').getByRole('button', { name: 'Done' }).click();
  await first.row.waitFor({ state: 'detached' });
  await expectSoon(() => third.record.status, 'DONE');
  expect([first, second].map(({ record }) => record.status)).toEqual(['DONE', 'OPEN']);
  expect(count('PATCH /v1/conversations/status')).toBe(1);
  await page.getByTestId('INBOX_TAB').waitFor();
  expect(stage.errors).toEqual([]);
});

test('a refused change is taken back, and a message gives the reason', async () => {
  const { record, row, openMenu } = await pick(1);
  const snooze = async () => {
    await press('Remember later');
    await page.getByRole('button', { name: /^1 day/ }).click();
  };
  // Both changes run on the same conversation, so the second round also depends on the first
  // having been undone.
  for (const [request, change, reason] of [
    ['PATCH /v1/conversations/status', () => press('Done'), 'Somebody is writing an answer'],
    [`PATCH /v1/conversations/${record.id}`, snooze, 'The customer is waiting'],
  ] as const) {
    // The delay keeps the answer back for a second, so that the row can be seen to disappear
    // first. With an immediate refusal it might be back before the wait for its absence begins.
    sandbox.control.fault({ request, delay: 1000, status: 409, body: { userErrorMessage: reason } });
    await openMenu();
    await change();
    await row.waitFor({ state: 'detached' });
    await page.getByText(reason).waitFor();
    await row.waitFor();
    expect(record.status).toBe('OPEN');
  }

  const body = { userErrorMessage: 'The archive is closed' };
  sandbox.control.fault({ request: 'POST /v2/conversations/*', status: 409, body });
  await openMenu();
  await press('Export conversation');
  await press('Send export');
  // The message must still be there after the sheet has closed.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await atRest(() => page.getByText(/^Failed: .*export/i).count())).toBe(1);
});

test('the menu of a conversation sets and changes a reminder; reporting spam leads back to the list', async () => {
  const { record, row } = await pick(1);
  await row.click();
  await page.waitForURL('**/inbox/*');
  const openMenu = () => press('Open menu');
  // Rounds because some time passes after the reminder is set: 2.9999 days count as 3. Without a
  // reminder the result is NaN, which equals no expected number, so the polling goes on.
  const getDaysLeft = () => Math.round((Date.parse(record.snoozedUntil ?? '') - Date.now()) / DAY);

  await openMenu();
  await press('Remember later');
  await press('Custom');
  await tick('radio', 'Specific time period');
  await press('Remind me');
  await page.getByRole('alert').waitFor();
  await page.getByRole('textbox', { name: 'After' }).fill('3');
  await press('Remind me');
  await expectSoon(getDaysLeft, 3);

  await openMenu();
  await press('Reminder in 3 days');
  await press('Edit');
  await tick('radio', 'Specific time period');
  await page.getByRole('textbox', { name: 'After' }).fill('5');
  await press('Remind me');
  await expectSoon(getDaysLeft, 5);
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await openMenu();
  await press('Report spam');
  await rows().first().waitFor();
  await expectSoon(() => record.status, 'SPAM');
  expect(await row.count()).toBe(0);
  expect(stage.errors).toEqual([]);
});

test('a finger that is lifted after a long press on a message does not press an entry of the menu below it', async () => {
  const { record, row } = await pick(0);
  await row.click();
  sandbox.control.customerWrites({ conversationId: record.id, text: 'Hier sind wir' });
  // The finger goes to fixed coordinates, so the message must have stopped moving first.
  const { x = 0, y = 0 } = (await atRest(() => shown('Hier sind wir').last().boundingBox())) ?? {};
  const finger = await putFinger(page, { x: x + 10, y: y + 10 });
  const getMenu = () => page.getByRole('dialog').last().innerText();
  // The finger is still down here: the long press alone has to open the menu.
  await page.getByRole('dialog').waitFor();
  const menu = await atRest(getMenu);
  await finger.lift();
  expect(await atRest(getMenu, 500)).toBe(menu);
});
