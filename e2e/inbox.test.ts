import type { Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './support/stage';

const WORKSPACE = 'Tannhof Möbel';
const LIST = 'GET /v6/conversations';

let stage: Stage;
let page: Page;
beforeAll(async () => {
  stage = await startStage();
});
afterAll(() => stage.stop());
beforeEach(() => {
  stage.sandbox.control.reset();
  stage.errors.length = 0;
});

afterEach(() => page?.context().close());

async function openInbox(options = {}) {
  page = await stage.open('/', options);
  await signIn(page, 'Jana Petersen');
  await page.getByRole('button', { name: WORKSPACE }).click();
  await page.getByTestId('INBOX_TAB').waitFor();
}

const getWorkspace = () => {
  const found = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  if (!found) throw new Error(`There is no workspace "${WORKSPACE}"`);
  return found;
};
const getConversations = () => {
  const getTime = ({ lastActivity }: { lastActivity: { sentAt?: string; createdAt?: string } }) =>
    lastActivity.sentAt ?? lastActivity.createdAt ?? '';
  return [...getWorkspace().conversations.values()].sort((a, b) => getTime(b).localeCompare(getTime(a)));
};
function rename(contactId = '', firstName: string, lastName: string) {
  Object.assign(getWorkspace().contacts.get(contactId) ?? {}, { firstName, lastName });
}

const rows = () => page.getByTestId('CONVERSATION_CELL').filter({ visible: true });
const tab = (name: string) => page.getByRole('tab', { name, exact: true });
/** The first row that is wholly in view, and where. */
const getPlace = () =>
  rows().evaluateAll((all) => {
    const places = all.map((row) => ({ text: row.textContent, top: Math.round(row.getBoundingClientRect().top) }));
    return places.filter(({ top }) => top > 200).sort((a, b) => a.top - b.top)[0];
  });

test('scrolling leads to the last of 400 conversations, page by page', async () => {
  const { conversations: table } = getWorkspace();
  for (const one of table.values()) one.status = 'OPEN';
  for (const one of [...table.values()].slice(0, 400 - table.size))
    table.set(`${one.id}-2`, { ...one, id: `${one.id}-2` });
  const oldest = [...table.values()][123];
  Object.assign(oldest ?? {}, {
    lastActivity: { type: 'MESSAGE', sentAt: '2020-02-02T02:02:02Z', payload: 'Als Letzte' },
  });
  await openInbox();
  await rows().first().hover();
  const first = (await getPlace())?.text ?? 'no row';

  const last = rows().filter({ hasText: 'Als Letzte' });
  while (!(await last.isVisible())) {
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(50);
  }
  const asked = stage.sandbox.control.received({ request: LIST });
  const pages = asked.map(({ url }) => new URL(url, 'http://x').searchParams.get('page'));
  // The first page is asked for again once the list is live.
  expect(pages.filter((one) => one !== '0')).toEqual(Array.from({ length: 26 }, (_, index) => `${index + 1}`));

  await page.getByTestId('INBOX_TAB').click();
  await rows().filter({ hasText: first }).first().waitFor();
  expect(stage.errors).toEqual([]);
});

test('each status has its list, and its own words when there is none', async () => {
  const [first, second, ...others] = getConversations();
  if (!first || !second) throw new Error('The inbox is empty');
  for (const one of others) one.status = 'OPEN';
  first.status = 'DONE';
  second.status = 'ARCHIVED';
  rename(first.contactId, 'Erledigte', 'Kundin');
  await openInbox();

  await tab('Done').click();
  await rows().filter({ hasText: 'Erledigte Kundin' }).waitFor();
  expect(await rows().count()).toBe(1);
  await tab('Snooze').click();
  const empty = page.getByRole('button', { name: 'No active reminders' });
  await empty.waitFor();

  first.status = 'SNOOZED';
  await empty.click();
  await rows().filter({ hasText: 'Erledigte Kundin' }).waitFor();
  await tab('Open').click();
  await rows().nth(3).waitFor();
});

test('a failed first load says so, and the next try works', async () => {
  stage.sandbox.control.fault({ request: LIST, status: 503, times: 50 });
  await openInbox();
  await page.getByRole('alert').waitFor();
  expect(await page.getByText('No open conversations').count()).toBe(0);
  stage.sandbox.control.clearFaults();
  await page.getByRole('button', { name: 'Try again' }).click();
  await rows().first().waitFor();
});

test('pulling the list brings what is new and leaves the rest in sight meanwhile, also when it fails', async () => {
  await openInbox({ hasTouch: true });
  await rows().first().waitFor();
  // What is new shall come with the pull, not live.
  stage.sandbox.control.silence();
  const before = await getPlace();
  const pull = async () => {
    const touch = await page.context().newCDPSession(page);
    const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
    await move('touchStart', 300);
    for (let y = 320; y <= 480; y += 20) await move('touchMove', y);
    await move('touchEnd');
  };

  stage.sandbox.control.fault({ request: LIST, status: 503 });
  const answer = page.waitForResponse((each) => each.url().includes('/v6/conversations'));
  await pull();
  await answer;
  // Once at the end of the list, and once where it is seen.
  await page.getByText('Sorry, something went wrong').nth(1).waitFor();
  expect(await getPlace()).toEqual(before);

  const conversation = getConversations().filter(({ status }) => status === 'OPEN')[5];
  if (!conversation) throw new Error('There are too few open conversations');
  stage.sandbox.control.customerWrites({ conversationId: conversation.id, text: 'Sind Sie noch da?' });
  stage.sandbox.control.fault({ request: LIST, delay: 500 });
  await pull();
  expect(await getPlace()).toEqual(before);
  await rows().filter({ hasText: 'Sind Sie noch da?' }).waitFor();

  // A mouse finds a button at the top of the list.
  stage.sandbox.control.customerWrites({ conversationId: conversation.id, text: 'Hallo?' });
  await rows()
    .first()
    .hover({ position: { x: 150, y: 20 } });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await rows().filter({ hasText: 'Hallo?' }).waitFor();
});

test('whoever comes back from a conversation finds the list where it was', async () => {
  // Opening one changes its row otherwise.
  for (const one of getWorkspace().conversations.values()) one.unreadCount = 0;
  await openInbox();
  await rows().first().hover();
  await page.mouse.wheel(0, 2500);
  await page.waitForTimeout(1000);
  const place = await getPlace();
  await rows()
    .filter({ hasText: place?.text ?? '' })
    .click();
  await page.waitForURL('**/inbox/*');
  await page.waitForTimeout(1000);
  await page.goBack();
  await rows().first().waitFor();
  expect((await getPlace())?.text).toBe(place?.text);
  expect(stage.errors).toEqual([]);
});

test('whatever the rows show, they stand edge to edge', async () => {
  await openInbox();
  await rows().nth(3).waitFor();
  const getGaps = async () => {
    const boxes = await rows().evaluateAll((all) => all.map((row) => row.getBoundingClientRect().toJSON()));
    const sorted = boxes.sort((a, b) => a.top - b.top);
    return sorted.slice(1).map(({ top }, index) => Math.round(top - sorted[index].bottom));
  };
  const heights = new Set<number>();
  for (const count of [0, 1, 2, 3]) {
    if (count) {
      await page.getByTestId('INBOX_HEADER_SETTINGS').click();
      await page
        .getByRole('switch')
        .nth(count - 1)
        .click();
      await page.getByRole('button', { name: 'Save' }).click();
      await page.getByRole('switch').first().waitFor({ state: 'hidden' });
    }
    expect(new Set(await getGaps())).toEqual(new Set([0]));
    heights.add((await rows().first().boundingBox())?.height ?? 0);
  }
  expect(heights.size).toBeGreaterThan(1);
});
