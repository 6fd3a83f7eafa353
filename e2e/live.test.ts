import type { Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './support/stage';

const WORKSPACE = 'Tannhof Möbel';
const LIST = 'GET /v6/conversations';

let stage: Stage;
let pages: Page[] = [];
beforeAll(async () => {
  stage = await startStage({ activityTimeoutSeconds: 2 });
});
afterAll(() => stage.stop());
beforeEach(() => {
  stage.sandbox.control.reset();
  stage.errors.length = 0;
});
afterEach(async () => {
  await Promise.all(pages.map((page) => page.context().close()));
  pages = [];
});

/** Opens the inbox and waits until it is live. */
async function enter(person: string) {
  const page = await stage.open();
  pages.push(page);
  const isLive = new Promise<void>((resolve) => {
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => {
        if (/subscription_succeeded.*presence-lobby/.test(String(payload))) resolve();
      }),
    );
  });
  await signIn(page, person);
  await page.getByRole('button', { name: WORKSPACE }).click();
  await rows(page).first().waitFor();
  await isLive;
  return page;
}

const rows = (page: Page) => page.getByTestId('CONVERSATION_CELL').filter({ visible: true });
const getTopRow = (page: Page) =>
  rows(page).evaluateAll(
    (all) => all.sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)[0]?.textContent ?? '',
  );

/** Open chats, newest first, whose customer has a name of their own. */
function findChats() {
  const workspace = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  const all = [...(workspace?.conversations.values() ?? [])];
  const getName = (contactId: string) => {
    const { firstName, lastName } = workspace?.contacts.get(contactId) ?? {};
    return `${firstName} ${lastName}`;
  };
  return all
    .filter(({ type, status }) => type === 'WHATS_APP' && status === 'OPEN')
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''))
    .map(({ id, contactId }) => ({ id, name: getName(contactId) }))
    .filter(({ name }) => all.filter(({ contactId }) => getName(contactId) === name).length === 1);
}
const findChat = () => {
  const [first, second] = findChats();
  if (!first || !second) throw new Error('There are too few open chats');
  return second;
};
const open = async (page: Page, { name }: { name: string }) => {
  await rows(page).filter({ hasText: name }).click();
  await page.getByTestId('COMPOSER').waitFor();
};

test('a customer writes and a colleague takes over: list and conversation show it at once, and nobody loads anything', async () => {
  const [list, chat] = [await enter('Jana Petersen'), await enter('Emre Aydın')];
  const { id, name } = findChat();
  await open(chat, { name });
  const { length } = stage.sandbox.control.received({ request: LIST });

  stage.sandbox.control.customerWrites({ conversationId: id, text: 'Sind Sie noch da?' });
  await chat.getByText('Sind Sie noch da?').last().waitFor({ timeout: 2000 });
  const row = rows(list).filter({ hasText: 'Sind Sie noch da?' });
  await row.waitFor({ timeout: 2000 });
  expect(await getTopRow(list)).toContain(name);

  stage.sandbox.control.colleagueAssigns({ conversationId: id, by: 'henrik.claasen@tannhof.example' });
  await chat
    .getByText(/Henrik Claasen/)
    .last()
    .waitFor({ timeout: 2000 });
  stage.sandbox.control.colleagueChangesStatus({ conversationId: id, status: 'DONE' });
  await row.waitFor({ state: 'detached', timeout: 2000 });
  expect(stage.sandbox.control.received({ request: LIST })).toHaveLength(length);
  expect(stage.errors).toEqual([]);
});

test('colleagues see who is typing, until the message is there; it shows once and its mark advances', async () => {
  const [jana, emre] = [await enter('Jana Petersen'), await enter('Emre Aydın')];
  const chat = findChat();
  await open(emre, chat);
  await emre.getByTestId('COMPOSER').getByRole('textbox').fill('Gern, bis morgen!');
  const typing = rows(jana).filter({ hasText: chat.name }).getByText(/Emre/);
  await typing.waitFor({ timeout: 2000 });

  // The live event overtakes the answer.
  await emre.route('**/v4/messages', async (route) => {
    const response = await route.fetch();
    await emre.waitForTimeout(1200);
    await route.fulfill({ response });
  });
  await emre.keyboard.press('Control+Enter');
  const sent = emre.getByText('Gern, bis morgen!', { exact: true }).filter({ visible: true });
  const counts = new Set<number>();
  for (let i = 0; i < 20; i++) {
    await emre.waitForTimeout(100);
    counts.add(await sent.count());
  }
  expect(counts).toEqual(new Set([1]));
  // Two ticks: it has arrived.
  const bubble = sent.locator('xpath=ancestor::*[.//*[name()="svg"]][1]');
  await bubble.locator('svg path').nth(1).waitFor({ state: 'attached', timeout: 5000 });
  expect(await typing.count()).toBe(0);
});

test('after a lost connection the lists are loaded once, and go on live', async () => {
  const page = await enter('Jana Petersen');
  const { id } = findChat();
  const { control } = stage.sandbox;
  const countLoads = () => control.received({ request: LIST }).length;
  const before = countLoads();

  control.silence();
  control.customerWrites({ conversationId: id, text: 'Ungehört' });
  control.silence({ on: false });
  control.dropConnections();
  await rows(page).filter({ hasText: 'Ungehört' }).waitFor({ timeout: 5000 });
  await page.waitForTimeout(500);
  expect(countLoads()).toBe(before + 1);

  control.customerWrites({ conversationId: id, text: 'Und wieder live' });
  await rows(page).filter({ hasText: 'Und wieder live' }).waitFor({ timeout: 2000 });
  expect(countLoads()).toBe(before + 1);
});

test('a refused connection is tried again, a silent server noticed, and an expired token keeps nobody out', async () => {
  stage.sandbox.control.fault({ request: 'POST /v5/pusher', status: 503, times: 4 });
  const page = await enter('Jana Petersen');
  const { id } = findChat();
  const { control } = stage.sandbox;
  const isNoticed = page.waitForEvent('websocket', { timeout: 20_000 });
  control.silence();
  control.customerWrites({ conversationId: id, text: 'Hört mich jemand?' });
  control.expireTokens();
  await isNoticed;
  control.silence({ on: false });
  await rows(page).filter({ hasText: 'Hört mich jemand?' }).waitFor({ timeout: 30_000 });
});
