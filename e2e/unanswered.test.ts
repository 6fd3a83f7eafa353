import type { Page } from 'playwright-core';
import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';
import { signIn } from './support/stage';

beginAtInbox();

const loginButton = (tab = page) => tab.getByTestId('ONBOARDING_LOGIN_BUTTON');
const inbox = (tab = page) => tab.getByTestId('INBOX_TAB');
const firstConversation = (tab = page) => tab.getByTestId('CONVERSATION_CELL').first();
const composer = (tab = page) => tab.getByRole('textbox', { name: 'Write a message' });
const hold = (request: string) => stage.sandbox.control.fault({ request, hold: true, times: 1000 });
const getSent = () => stage.sandbox.control.received({ request: 'POST /v4/messages' });

/** The app was left alone for so long that its token is too old, here and there. */
async function letTokenExpire() {
  stage.sandbox.control.expireTokens();
  await page.evaluate(() => {
    const credentials = JSON.parse(localStorage.getItem('corvaline.identity') ?? '');
    localStorage.setItem('corvaline.identity', JSON.stringify({ ...credentials, expiresAt: 0 }));
  });
}

/** From the screen that tells of the failure, or from the app itself. */
async function signOut(tab: Page) {
  const logout = tab.getByRole('button', { name: /Logout|Abmelden/ });
  await logout.or(inbox(tab)).first().waitFor({ timeout: 20_000 });
  if (await inbox(tab).isVisible()) await tab.getByTestId('PROFILE_TAB').click();
  await logout.click();
  await loginButton(tab).waitFor({ timeout: 3000 });
}

test.each([
  ['the renewal of the token', 'POST /oauth/token'],
  ['the list of workspaces', 'GET /v1/users/workspaces'],
  ['the person', 'GET /v1/users/me'],
  ['the inboxes', 'GET /v5/inboxes'],
  ['the conversations', 'GET /v6/conversations'],
  ['what is unread', 'GET /*/unread'],
  ['the colleagues', 'GET /v1/users'],
  ['the reviews’ settings', 'GET /v1/review-configs'],
  ['the token for searches', 'POST /v2/search/token'],
  ['the live connection', 'POST /v5/pusher'],
  ['everything', '* /*'],
])('a start that never hears of %s still leads on, and to the next person', async (_, request) => {
  if (request.includes('token')) await letTokenExpire();
  await page.evaluate(() => localStorage.removeItem('corvaline-query-cache'));
  hold(request);
  await page.clock.install();
  await page.reload();
  // The app's patience, not ours. It waits for the token first, then for what needs one.
  for (const patience of [15_000, 15_000]) {
    await page.waitForTimeout(800);
    await page.clock.fastForward(patience);
  }
  await signOut(page);

  stage.sandbox.control.clearFaults();
  await signIn(page, 'Lena Vogt');
  await firstConversation().waitFor();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana/);
});

test('what still waits for a token when its author leaves is not sent by the next person', async () => {
  await firstConversation().click();
  await composer().fill('From Jana');
  await letTokenExpire();
  hold('POST /oauth/token');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await page.goBack();
  await signOut(page);

  stage.sandbox.control.clearFaults();
  await signIn(page, 'Lena Vogt');
  await firstConversation().waitFor();
  await page.waitForTimeout(1000);
  expect(getSent()).toEqual([]);
});

test('three tabs belong to the same person at every moment', async () => {
  const { origin } = new URL(page.url());
  const others = [await page.context().newPage(), await page.context().newPage()];
  const tabs = [page, ...others];
  for (const tab of others) await tab.goto(origin);
  for (const tab of others) await firstConversation(tab).click();
  await composer(others[0]).fill('From Jana');

  await signOut(page);
  for (const tab of tabs) await loginButton(tab).waitFor();
  await signIn(others[1] as Page, 'Lena Vogt');
  for (const tab of tabs) {
    await firstConversation(tab).waitFor();
    expect(await tab.getByText('From Jana').count()).toBe(0);
  }
  await signOut(others[0] as Page);
  for (const tab of tabs) await loginButton(tab).waitFor();
});

test('whoever was taken out of the workspace chooses another one', async () => {
  const { members } = getWorkspace();
  for (const [id, { email }] of members) if (email.startsWith('jana')) members.delete(id);
  await page.reload();
  await page.getByRole('button', { name: 'Tannhof Living UK' }).click();
  await firstConversation().waitFor();
});

test.each([
  ['was deleted', 'gone'],
  ['stands in an inbox without access', 'closed'],
])('a link to a conversation that %s leads to the list', async (_, kind) => {
  const { conversations, inboxes, members } = getWorkspace();
  const jana = [...members.values()].find(({ email }) => email.startsWith('jana'));
  const closed = [...inboxes.keys()].find((id) => !jana?.inboxIds.includes(id));
  const foreign = [...conversations.values()].find(({ inboxId }) => inboxId === closed);
  await page.goto(`${new URL(page.url()).origin}/inbox/${kind === 'gone' ? 'gone' : foreign?.id}`);
  await page.getByRole('button', { name: 'Understood' }).click();
  await firstConversation().click();
  await composer().waitFor();
});

test('a conversation that a colleague moves out of reach closes, and what was typed waits in it', async () => {
  const { inboxes, members } = getWorkspace();
  const jana = [...members.values()].find(({ email }) => email.startsWith('jana'));
  const closed = [...inboxes.keys()].find((id) => !jana?.inboxIds.includes(id)) ?? '';
  await firstConversation().click();
  await composer().fill('Half a sentence');
  const conversationId = page.url().split('/').at(-1) ?? '';
  const { inboxId = '' } = getWorkspace().conversations.get(conversationId) ?? {};
  stage.sandbox.control.colleagueMoves({ conversationId, inboxId: closed });
  await page.getByRole('button', { name: 'Understood' }).click();
  await firstConversation().waitFor();

  stage.sandbox.control.colleagueMoves({ conversationId, inboxId });
  await page.goto(`${new URL(page.url()).origin}/inbox/${conversationId}`);
  await page.waitForFunction(() =>
    [...document.querySelectorAll('textarea')].some(({ value }) => value === 'Half a sentence'),
  );
});
