import type { Page } from 'playwright-core';
import { type Stage, signIn, startStage } from './support/stage';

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
// The next test expires tokens and resets the world under whatever is still open.
afterEach(() => page.context().close());

const workspace = (name: string) => {
  const found = [...stage.sandbox.control.world.workspaces.values()].find((each) => each.name === name);
  if (!found) throw new Error(`There is no workspace "${name}"`);
  return found;
};
const firstConversationOf = (name: string) => [...workspace(name).conversations.keys()][0] ?? '';

const tabs = () => page.getByTestId('INBOX_TAB');
const selectedInbox = () => tabs().and(page.locator('[aria-selected=true]'));
const loginButton = () => page.getByTestId('ONBOARDING_LOGIN_BUTTON');
/** Which workspace the app has asked about last. */
const lastAsked = () => stage.sandbox.control.received({ request: 'GET /v1/users/me' }).at(-1)?.workspaceId;

async function openSwitcher() {
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByTestId('SETTINGS_WORKSPACE').click();
}

/** What happens when the app was left alone for a while: its token is too old, here and there. */
async function letTokenExpire() {
  stage.sandbox.control.expireTokens();
  await page.evaluate(() => {
    const credentials = JSON.parse(localStorage.getItem('corvaline.identity') ?? '');
    localStorage.setItem('corvaline.identity', JSON.stringify({ ...credentials, expiresAt: 0 }));
  });
}

test('a cancelled sign-in changes nothing; the next one leads to the choice of a workspace, once', async () => {
  page = await stage.open();
  const opening = page.waitForEvent('popup');
  await loginButton().click();
  const popup = await opening;
  const closing = popup.waitForEvent('close');
  await popup.getByRole('button', { name: 'Cancel' }).click();
  await closing;

  await signIn(page, 'Jana Petersen');
  await page.getByText('Welcome, Jana Petersen').waitFor();
  await page.getByRole('button', { name: 'Tannhof Living UK' }).click();
  await tabs().waitFor();
  expect(lastAsked()).toBe(workspace('Tannhof Living UK').id);

  // The stored session and choice let the app in, even while the platform says nothing.
  stage.sandbox.control.fault({ request: 'GET /v1/*', delay: 5000, times: 20 });
  await page.reload();
  await tabs().waitFor({ timeout: 4000 });
  expect(stage.errors).toEqual([]);
});

test('an invitation accepted in the switcher leads into its workspace, with a token that expires meanwhile', async () => {
  page = await stage.open();
  await signIn(page, 'Emre Aydın');
  await page.getByRole('button', { name: 'Tannhof Möbel' }).click();
  await openSwitcher();
  await letTokenExpire();
  stage.sandbox.control.fault({ request: 'PUT /v1/users/invites/*', delay: 500 });
  await page.getByRole('button', { name: 'Annehmen' }).dblclick();
  await page.getByRole('radio', { name: 'Polsterei Anders' }).click();

  await selectedInbox().waitFor();
  expect(lastAsked()).toBe(workspace('Polsterei Anders').id);
  await page.reload();
  await tabs().waitFor();
  expect(lastAsked()).toBe(workspace('Polsterei Anders').id);
  // What was under way when the token expired has been refused, and sent once more.
  expect(stage.errors.filter((error) => !error.includes('401'))).toEqual([]);
});

test('the next person finds nothing of the one before', async () => {
  page = await stage.open();
  await signIn(page, 'Jana Petersen');
  await page.getByRole('button', { name: 'Tannhof Möbel' }).click();
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await loginButton().waitFor();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana|workspace-/);

  await signIn(page, 'Lena Vogt');
  // With a single workspace there is nothing to choose.
  await selectedInbox().waitFor();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana/);
  expect(stage.errors).toEqual([]);
});

test.each([
  ['the list of workspaces', 'GET /v1/users/workspaces'],
  ['the person', 'GET /v1/users/me'],
])('without %s the app says so, and the next try works', async (_, request) => {
  stage.sandbox.control.fault({ request, status: 503, times: 50 });
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  stage.sandbox.control.clearFaults();
  await retry.click();
  await tabs().waitFor();
});

test('a stored answer that breaks the app does so once', async () => {
  const nameless = [{ workspaceId: 'a' }, { workspaceId: 'b' }];
  stage.sandbox.control.fault({ request: 'GET /v1/users/workspaces', status: 200, body: nameless });
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await page.getByRole('button', { name: 'Return to inbox' }).click();
  await selectedInbox().waitFor();
  await page.reload();
  await selectedInbox().waitFor();
});

test('a lost connection is told while it lasts', async () => {
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await tabs().waitFor();
  await page.context().setOffline(true);
  const toast = page.getByText('Keine Internetverbindung');
  await toast.waitFor();
  await page.context().setOffline(false);
  await toast.waitFor({ state: 'detached' });
});

test('a sign-in that fails is told, and so is a session that the service has taken back', async () => {
  page = await stage.open();
  stage.sandbox.control.fault({ request: 'POST /oauth/token', status: 503 });
  await signIn(page, 'Lena Vogt');
  await page.getByRole('button', { name: 'Try again' }).click();
  await signIn(page, 'Lena Vogt');
  await tabs().waitFor();

  await letTokenExpire();
  stage.sandbox.control.revokeRefreshTokens();
  await page.reload();
  await loginButton().waitFor();

  await signIn(page, 'Lena Vogt');
  await selectedInbox().waitFor();
  await letTokenExpire();
  stage.sandbox.control.revokeRefreshTokens();
  await page.getByTestId('CONVERSATION_TAB_ROUTE').nth(1).click();
  await loginButton().waitFor();
});

test('a link waits for the sign-in, then opens in its workspace and leaves the person free to go elsewhere', async () => {
  const conversationId = firstConversationOf('Tannhof Living UK');
  const { id } = workspace('Tannhof Living UK');
  const path = `/inbox/${conversationId}?workspaceId=${id}`;
  const conversation = () => page.getByRole('textbox', { name: 'Write a message' });
  page = await stage.open(path);
  await signIn(page, 'Jana Petersen');
  await conversation().waitFor();
  expect(lastAsked()).toBe(id);

  await page.goBack();
  await openSwitcher();
  await page.getByRole('radio', { name: 'Tannhof Möbel' }).click();
  await selectedInbox().waitFor();
  await page.waitForTimeout(1500);
  expect(lastAsked()).toBe(workspace('Tannhof Möbel').id);

  // The same link once more, while the app runs in another workspace.
  await page.evaluate((link) => {
    (globalThis as unknown as { corvalineLink: (url: string) => void }).corvalineLink(location.origin + link);
  }, path);
  await conversation().waitFor();
  expect(lastAsked()).toBe(id);
  expect(page.url()).toContain(conversationId);
  await page.goBack();
  await selectedInbox().waitFor();
  expect(stage.errors).toEqual([]);
});
