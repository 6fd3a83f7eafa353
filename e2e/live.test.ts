import type { Page } from 'playwright-core';
import { atRest } from './support/atRest';
import { beginAnew, getCustomerName, getWorkspace, listOpen, sandbox, signInToInbox, stage } from './support/inbox';
import { field, openChat, rows, shown } from './support/screen';

const LIST = 'GET /v6/conversations';

beginAnew({ activityTimeoutSeconds: 2 });

/** Resolves when the page has joined a channel whose name begins like this. */
const waitForChannel = (page: Page, channel: string) =>
  new Promise<void>((resolve) => {
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => {
        if (new RegExp(`subscription_succeeded.*${channel}`).test(String(payload))) resolve();
      }),
    );
  });

/** Opens the inbox on a new device and waits until it receives live events. */
async function enter(person: string) {
  const page = await stage.open();
  const subscription = waitForChannel(page, 'presence-lobby');
  await signInToInbox(page, person);
  await subscription;
  return page;
}

const countLoads = () => sandbox.control.received(LIST).length;

const getTopRow = (page: Page) =>
  rows(page).evaluateAll(
    (all) => all.sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)[0]?.textContent ?? '',
  );

/** An open chat that is not the newest one. Its customer has no other conversation, so the name identifies the row. */
function findChat() {
  const names = [...getWorkspace().conversations.values()].map(({ contactId }) => getCustomerName(contactId));
  const [, second] = listOpen()
    .filter(({ type }) => type === 'WHATS_APP')
    .map(({ id, contactId }) => ({ id, name: getCustomerName(contactId) }))
    .filter(({ name }) => names.filter((one) => one === name).length === 1);
  if (!second) throw new Error('There are too few open chats');
  return second;
}

test('messages, assignments and changes of the status show at once, without loading the list again', async () => {
  const [list, chat] = [await enter('Jana Petersen'), await enter('Emre Aydın')];
  const { id, name } = findChat();
  await openChat(name, chat);
  // The first subscription loads the list again too.
  const before = await atRest(countLoads);

  sandbox.control.customerWrites({ conversationId: id, text: 'Sind Sie noch da?' });
  await chat.getByText('Sind Sie noch da?').last().waitFor({ timeout: 2000 });
  const row = rows(list).filter({ hasText: 'Sind Sie noch da?' });
  await row.waitFor({ timeout: 2000 });
  expect(await getTopRow(list)).toContain(name);

  sandbox.control.colleagueAssigns({ conversationId: id, by: 'henrik.claasen@tannhof.example' });
  await chat
    .getByText(/Henrik Claasen/)
    .last()
    .waitFor({ timeout: 2000 });
  sandbox.control.colleagueChangesStatus({ conversationId: id, status: 'DONE' });
  await row.waitFor({ state: 'detached', timeout: 2000 });
  expect(countLoads()).toBe(before);
  expect(stage.errors).toEqual([]);
});

test('colleagues see who is typing until the message arrives, and its sender sees it only once', async () => {
  const [jana, emre] = [await enter('Jana Petersen'), await enter('Emre Aydın')];
  const chat = findChat();
  await openChat(chat.name, emre);
  await field(emre).fill('Gern, bis morgen!');
  const typing = rows(jana).filter({ hasText: chat.name }).getByText(/Emre/);
  await typing.waitFor({ timeout: 2000 });

  // The live event about the message arrives before the answer to the request.
  sandbox.control.fault({ request: 'POST /v4/messages', after: true, delay: 1200 });
  await emre.keyboard.press('Control+Enter');
  const sent = shown('Gern, bis morgen!', emre);
  await sent.waitFor();
  // Count all the time until both have arrived: a second copy could be gone by then.
  const counts = new Set<number>();
  for (let i = 0; i < 20; i++) {
    await emre.waitForTimeout(100);
    counts.add(await sent.count());
  }
  expect(counts).toEqual(new Set([1]));
  // The second tick means that the customer has received the message.
  const bubble = sent.locator('xpath=ancestor::*[.//*[name()="svg"]][1]');
  await bubble.locator('svg path').nth(1).waitFor({ state: 'attached', timeout: 5000 });
  expect(await typing.count()).toBe(0);
});

test('after a lost connection the list is loaded once and is live again', async () => {
  const page = await enter('Jana Petersen');
  const { id } = findChat();
  const { control } = sandbox;
  const before = await atRest(countLoads);

  control.silence();
  control.customerWrites({ conversationId: id, text: 'Ungehört' });
  control.silence({ on: false });
  control.dropConnections();
  await rows(page).filter({ hasText: 'Ungehört' }).waitFor({ timeout: 5000 });
  expect(await atRest(countLoads)).toBe(before + 1);

  control.customerWrites({ conversationId: id, text: 'Und wieder live' });
  await rows(page).filter({ hasText: 'Und wieder live' }).waitFor({ timeout: 2000 });
  expect(countLoads()).toBe(before + 1);
});

test('a message that arrives before the user has loaded is shown, even if that fails at first', async () => {
  const user = 'GET /v1/users/me';
  // The app asks for the user once to open the workspace, and once more for everything else. The first fault only lets
  // the first request pass, so that the second fault meets the second one.
  sandbox.control.fault({ request: user, delay: 1 });
  let answer = () => {};
  const hold = new Promise<void>((resolve) => {
    answer = resolve;
  });
  sandbox.control.fault({ request: user, hold, status: 503 });
  const page = await stage.open();
  const subscription = waitForChannel(page, 'private-user-');
  await signInToInbox(page, 'Jana Petersen');
  await rows(page).first().waitFor();
  await subscription;
  sandbox.control.customerWrites({ conversationId: findChat().id, text: 'Ist da jemand?' });
  answer();
  await rows(page).filter({ hasText: 'Ist da jemand?' }).waitFor({ timeout: 10_000 });
});

test('the app connects again after a refusal, when the server falls silent, and with an expired token', async () => {
  // The app asks twice for each of the four channels.
  sandbox.control.fault({ request: 'POST /v5/pusher', status: 503, times: 8 });
  const page = await enter('Jana Petersen');
  const { id } = findChat();
  const { control } = sandbox;
  const reconnection = page.waitForEvent('websocket', { timeout: 20_000 });
  control.silence();
  control.customerWrites({ conversationId: id, text: 'Hört mich jemand?' });
  control.expireTokens();
  await reconnection;
  control.silence({ on: false });
  await rows(page).filter({ hasText: 'Hört mich jemand?' }).waitFor({ timeout: 30_000 });
});
