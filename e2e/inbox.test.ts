/*
 * Checks the list of conversations in a browser: loading by pages, the lists of the statuses,
 * failed loads, and the position and layout of the rows. Several tests edit the workspace before
 * they call enter, so that the first load already contains the change. Later changes reach the
 * list by live events, a pull or a press. To show that rows stay in place, getPlaces or getPlace
 * is called before and after an action and the results are compared.
 */
import { atRest } from './support/atRest';
import { beginAnew, enter, getCustomerName, getWorkspace, listOpen, page, sandbox, stage } from './support/inbox';
import { putFinger } from './support/putFinger';
import { getOpenId, press, rows } from './support/screen';
import { scroll } from './support/scroll';

const LIST = 'GET /v6/conversations';

beginAnew();

const tab = (name: string) => page.getByRole('tab', { name, exact: true });
/** The texts and the positions of the rows from the first one on that is completely visible. */
const getPlaces = () =>
  rows().evaluateAll((all) => {
    // Rounding keeps fractions of a pixel from failing a comparison of two measurements. The rows
    // are sorted by position because their order in the document need not be the visible one.
    const places = all.map((row) => ({ text: row.textContent, top: Math.round(row.getBoundingClientRect().top) }));
    return places.filter(({ top }) => top > 200).sort((a, b) => a.top - b.top);
  });
const getPlace = async () => (await getPlaces())[0];

test('scrolling loads 400 conversations page by page, each page once', async () => {
  const { conversations: table } = getWorkspace();
  for (const one of table.values()) one.status = 'OPEN';
  // Fills the table up to 400 with copies under new ids: 250 records get 150 copies. Each record
  // is copied once at most, so at least 200 are needed.
  for (const one of [...table.values()].slice(0, 400 - table.size))
    table.set(`${one.id}-2`, { ...one, id: `${one.id}-2` });
  // Any conversation that Jana may see.
  const oldest = [...table.values()][123];
  // Assigns a new object instead of changing the old one, which a copied record shares with its
  // original. The old date puts this conversation last, so its row appears only after all pages
  // are loaded.
  Object.assign(oldest ?? {}, {
    lastActivity: { type: 'MESSAGE', sentAt: '2020-02-02T02:02:02Z', payload: 'Als Letzte' },
  });
  await enter();
  await rows().first().waitFor();
  const first = (await getPlace())?.text ?? 'no row';

  const last = rows().filter({ hasText: 'Als Letzte' });
  while (!(await last.isVisible())) await scroll(page, 3000);
  const asked = sandbox.control.received(LIST);
  // Turns an address with "page=3&size=15" into "3 of 15". The base lets URL parse an address that
  // consists of a path only.
  const pages = asked.map(({ url }) => {
    const { page: place, size } = Object.fromEntries(new URL(url, 'http://x').searchParams);
    return `${place} of ${size}`;
  });
  // Jana sees all but a few of the 400, which makes 27 pages of 15. Only the first page is loaded again, when the live
  // connection is ready.
  const further = pages.filter((one) => one !== '0 of 15');
  // Pages 1 to 26 remain without page 0. The length shows that none is missing, the set that none
  // was requested twice.
  expect(further).toHaveLength(26);
  expect(new Set(further).size).toBe(26);

  await page.getByTestId('INBOX_TAB').click();
  await rows().filter({ hasText: first }).first().waitFor();
  expect(stage.errors).toEqual([]);
});

test('each status has its own list, with a text of its own if it is empty', async () => {
  const { contacts, conversations } = getWorkspace();
  const [first, second] = listOpen();
  if (!first || !second) throw new Error('The inbox is empty');
  // Runs after the two conversations were picked and before they get their own status, so that
  // exactly one is done and none is snoozed.
  for (const one of conversations.values()) one.status = 'OPEN';
  first.status = 'DONE';
  second.status = 'ARCHIVED';
  Object.assign(contacts.get(first.contactId) ?? {}, { firstName: 'Erledigte', lastName: 'Kundin' });
  await enter();

  await tab('Done').click();
  await rows().filter({ hasText: 'Erledigte Kundin' }).waitFor();
  expect(await rows().count()).toBe(1);
  await tab('Snooze').click();
  const empty = page.getByRole('button', { name: 'No active reminders' });
  await empty.waitFor();

  // The text for the empty list is itself a button. Pressing it has to load the list again, which
  // now contains the conversation.
  first.status = 'SNOOZED';
  await empty.click();
  await rows().filter({ hasText: 'Erledigte Kundin' }).waitFor();
  await tab('Open').click();
  await rows().nth(3).waitFor();
});

test('a failed first load shows an error and can be repeated', async () => {
  // So many failures also outlast repeated requests by the app, until the faults are cleared.
  sandbox.control.fault({ request: LIST, status: 503, times: 50 });
  await enter();
  await page.getByRole('alert').waitFor();
  expect(await page.getByText('No open conversations').count()).toBe(0);
  sandbox.control.clearFaults();
  await press('Try again');
  await rows().first().waitFor();
});

test('pulling the list loads new messages and keeps the rows visible meanwhile, also if it fails', async () => {
  await enter({ hasTouch: true });
  await rows().first().waitFor();
  // New messages must not arrive live, so that only the pull can load them.
  sandbox.control.silence();
  const before = await getPlace();
  const pull = async () => {
    const finger = await putFinger(page, { x: 200, y: 300 });
    await finger.moveTo({ x: 200, y: 480 });
    await finger.lift();
  };

  sandbox.control.fault({ request: LIST, status: 503 });
  const answer = page.waitForResponse((each) => each.url().includes('/v6/conversations'));
  await pull();
  await answer;
  await page.getByText('Failed: Refresh').waitFor();
  expect(await getPlace()).toEqual(before);

  const conversation = listOpen()[5];
  if (!conversation) throw new Error('There are too few open conversations');
  sandbox.control.customerWrites({ conversationId: conversation.id, text: 'Sind Sie noch da?' });
  // The delay leaves time to compare the rows while the request is still running.
  sandbox.control.fault({ request: LIST, delay: 500 });
  await pull();
  expect(await getPlace()).toEqual(before);
  await rows().filter({ hasText: 'Sind Sie noch da?' }).waitFor();

  // For a mouse, turning the wheel upwards at the top of the list shows a button there.
  sandbox.control.customerWrites({ conversationId: conversation.id, text: 'Hallo?' });
  // The wheel acts on what is under the pointer, so the pointer has to be over the list first.
  await rows().first().hover();
  await page.mouse.wheel(0, -100);
  await press('Refresh');
  await rows().filter({ hasText: 'Hallo?' }).waitFor();
});

test('the list keeps its position while a conversation is open, also if that one is answered', async () => {
  // Otherwise opening the conversation would remove the unread count from its row.
  for (const one of getWorkspace().conversations.values()) one.unreadCount = 0;
  await enter();
  await rows().first().waitFor();
  await scroll(page, 2500);
  await atRest(getPlaces);
  // Opens the conversation whose row has this text, runs `act` with its id while it is open, and
  // goes back to the list.
  const visit = async (text: string, act?: (conversationId: string) => void) => {
    await rows().filter({ hasText: text }).click();
    await page.waitForURL('**/inbox/*');
    await page.getByTestId('COMPOSER').waitFor();
    // The line under the chosen tab must keep its length, or it would grow again after each visit.
    const line = page.locator('[role=tablist] > :last-child').first();
    expect(await line.evaluate((one) => getComputedStyle(one).width)).not.toBe('0px');
    act?.(getOpenId());
    await page.goBack();
    await rows().first().waitFor();
  };
  const [first, second] = await getPlaces();
  await visit(first?.text ?? '');
  expect((await getPlace())?.text).toBe(first?.text);

  await visit(first?.text ?? '', (conversationId) => {
    sandbox.control.colleagueAnswers({ conversationId, text: 'Ja, gern' });
  });
  // The answer changes the first row and can move it, so its neighbour serves as the mark. It may
  // shift, but has to stay among the first three.
  expect((await getPlaces()).slice(0, 3).map(({ text }) => text)).toContain(second?.text);
  expect(stage.errors).toEqual([]);
});

test('rows do not move under a finger, so that a press opens the conversation on which it began', async () => {
  await enter({ hasTouch: true });
  await rows().nth(3).waitFor();
  const [place, last] = [await getPlace(), listOpen()[9]];
  if (!place || !last) throw new Error('There are too few open conversations');
  const finger = await putFinger(page, { x: 200, y: place.top + 40 });
  const question = 'Ist noch jemand da?';
  sandbox.control.customerWrites({ conversationId: last.id, text: question });
  // A longer touch would select the row.
  expect(await atRest(getPlace, 250)).toEqual(place);
  await finger.lift();
  await page.waitForURL('**/inbox/*');
  // The conversation that opened is compared with the row text noted before the touch. Had the
  // rows moved, another customer's name would be found.
  const opened = getWorkspace().conversations.get(getOpenId());
  expect(place.text).toContain(getCustomerName(opened?.contactId ?? ''));
  await page.goBack();
  // The update was only held back by the finger, so it has to show afterwards.
  await rows().filter({ hasText: question }).waitFor();
});

test('there are no gaps between the rows, whichever parts they show', async () => {
  await enter();
  await rows().nth(3).waitFor();
  // Distances between each row and the one above it. Rows at 200 to 280 and 285 to 365 give 5, an
  // overlap gives a negative number. toJSON makes plain objects, which can be passed out of the
  // page.
  const getGaps = async () => {
    const boxes = await rows().evaluateAll((all) => all.map((row) => row.getBoundingClientRect().toJSON()));
    const sorted = boxes.sort((a, b) => a.top - b.top);
    return sorted.slice(1).map(({ top }, index) => Math.round(top - sorted[index].bottom));
  };
  const heights = new Set<number>();
  // The first pass measures the rows as they are. Each further one presses the next switch and
  // keeps the earlier changes.
  for (const count of [0, 1, 2, 3]) {
    if (count) {
      await page.getByTestId('INBOX_HEADER_SETTINGS').click();
      await page
        .getByRole('switch')
        .nth(count - 1)
        .click();
      await press('Save');
      await page.getByRole('switch').first().waitFor({ state: 'hidden' });
    }
    expect(new Set(await getGaps())).toEqual(new Set([0]));
    heights.add((await rows().first().boundingBox())?.height ?? 0);
  }
  // With equal heights throughout, the switches would have changed nothing that could cause a gap.
  expect(heights.size).toBeGreaterThan(1);
});
