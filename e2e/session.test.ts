/*
 * Checks how a session begins, survives and ends: sign-in, choice and change of workspace,
 * reloads, lost scripts, a missing connection, expired or revoked tokens, and links. Every test
 * puts its own page into the shared variable first, because the helpers below read it when they
 * are called. Faults, blocked routes and changes to the stored data are prepared before the reload
 * or click that should meet them. The active workspace is judged by the last request for the user
 * that the sandbox received.
 */
import type { Page } from 'playwright-core';
import { atRest } from './support/atRest';
import { beginAnew, getWorkspace, openInbox, sandbox, stage } from './support/inbox';
import { letTokenExpire } from './support/letTokenExpire';
import { signIn } from './support/stage';

beginAnew();

let page: Page;

const inbox = () => page.getByTestId('INBOX_TAB');
/**
 * The tab can be present while another screen is shown, so waiting for the selected one makes sure
 * that the app has really arrived at the inbox.
 */
const selectedInbox = () => inbox().and(page.locator('[aria-selected=true]'));
const loginButton = () => page.getByTestId('ONBOARDING_LOGIN_BUTTON');
/** The workspace for which the app has last loaded the user. */
const getActiveId = () => sandbox.control.received('GET /v1/users/me').at(-1)?.workspaceId;

async function openSwitcher() {
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByTestId('SETTINGS_WORKSPACE').click();
}

test('a swipe with the mouse turns the pages of the introduction, even if it begins on a text', async () => {
  page = await stage.open();
  const carousel = page.getByTestId('ONBOARDING_CAROUSEL');
  await carousel.getByText('All your channels').hover();
  await page.mouse.down();
  // Ten steps produce moves in between, as a real drag does, and a single jump might not count as
  // a swipe.
  await page.mouse.move(10, 500, { steps: 10 });
  await page.mouse.up();
  // By itself the page turns only after five seconds.
  await carousel.getByRole('heading', { name: /Stronger/ }).waitFor({ timeout: 2500 });
});

test('a sign-in can be cancelled and repeated, and the workspace has to be chosen only once', async () => {
  page = await stage.open();
  // The wait is set up before the click, since a popup that opens at once would otherwise be
  // missed. The same holds for its closing below.
  const opening = page.waitForEvent('popup');
  await loginButton().click();
  const popup = await opening;
  const closing = popup.waitForEvent('close');
  await popup.getByRole('button', { name: 'Cancel' }).click();
  await closing;

  await signIn(page, 'Jana Petersen');
  await page.getByText('Welcome, Jana Petersen').waitFor();
  await page.getByRole('button', { name: 'Tannhof Living UK' }).click();
  await inbox().waitFor();
  expect(getActiveId()).toBe(getWorkspace('Tannhof Living UK').id);

  // After a reload the app must not wait for the platform, because session and workspace are stored.
  sandbox.control.fault({ request: 'GET /v1/*', delay: 5000, times: 20 });
  await page.reload();
  // The limit of 4 seconds lies below the delay of 5, so an app that waits for one of these
  // answers fails here.
  await inbox().waitFor({ timeout: 4000 });
  expect(stage.errors).toEqual([]);
});

test('a workspace can be opened right after its invitation was accepted, even if the token expires meanwhile', async () => {
  page = await openInbox('Emre Aydın');
  await openSwitcher();
  await letTokenExpire(page);
  sandbox.control.fault({ request: 'PUT /v1/users/invites/*', delay: 500 });
  // A double click, so that accepting twice in quick succession has to work as well. The delayed
  // answer leaves time for the second click.
  await page.getByRole('button', { name: 'Annehmen' }).dblclick();
  await page.getByRole('radio', { name: 'Polsterei Anders' }).click();

  await selectedInbox().waitFor();
  expect(getActiveId()).toBe(getWorkspace('Polsterei Anders').id);
  await page.reload();
  await inbox().waitFor();
  expect(getActiveId()).toBe(getWorkspace('Polsterei Anders').id);
  // Requests with the expired token are refused once. The app repeats them with a new one.
  expect(stage.errors.filter((error) => !error.includes('401'))).toEqual([]);
});

test('an invitation counts as accepted even if the answer to it was lost', async () => {
  page = await stage.open();
  await signIn(page, 'Emre Aydın');
  // The sandbox first carries out the request and then reports a failure, so the invitation is
  // accepted although the app is told otherwise.
  sandbox.control.fault({ request: 'PUT /v1/users/invites/*', after: true, status: 503 });
  const accept = page.getByRole('button', { name: 'Accept' });
  await accept.click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Polsterei Anders' }).waitFor();
  // The workspace is listed by now, and its invitation must not be offered a second time.
  expect(await accept.count()).toBe(0);
});

test('a sign-out deletes the loaded data of the user from the device', async () => {
  page = await openInbox();
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await loginButton().waitFor();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana|workspace-/);

  // The history still holds the screens from before the sign-out, and going back must not show
  // them.
  await page.goBack();
  await loginButton().waitFor();
  await signIn(page, 'Lena Vogt');
  // Lena has only one workspace, so the app opens it directly.
  await selectedInbox().waitFor();
  // Workspace ids are left out of this pattern, because the new user has a workspace whose id may
  // be stored.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana/);
  expect(stage.errors).toEqual([]);
});

test.each([
  ['the list of workspaces', 'GET /v1/users/workspaces'],
  ['the user', 'GET /v1/users/me'],
])('if %s does not load, the start can be repeated', async (_, request) => {
  // Enough failures to outlast automatic repeats, so that the button appears. They are cleared
  // before it is pressed.
  sandbox.control.fault({ request, status: 503, times: 50 });
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  sandbox.control.clearFaults();
  await retry.click();
  await inbox().waitFor();
});

test('after an answer that breaks the app it can be opened again', async () => {
  // Workspaces without a name. The status is 200, so the request itself succeeds and the app
  // stumbles only when it uses the data.
  const nameless = [{ workspaceId: 'a' }, { workspaceId: 'b' }];
  sandbox.control.fault({ request: 'GET /v1/users/workspaces', status: 200, body: nameless });
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await page.getByRole('button', { name: 'Return to inbox' }).click();
  await selectedInbox().waitFor();
  // The start has to work after a reload too, so the broken answer must not have been kept on the
  // device.
  await page.reload();
  await selectedInbox().waitFor();
});

test('the app opens with damaged drafts, and on a device without space', async () => {
  page = await openInbox();
  // The list names a draft "a" whose entry is null, so code that reads a field of it would throw.
  const damaged = JSON.stringify({ version: 2, chatsDraft: { ids: ['a'], entities: { a: null } } });
  await page.evaluate((text) => localStorage.setItem('primary', text), damaged);
  await page.reload();
  await selectedInbox().waitFor();

  // From the next load on, each attempt to store something throws as on a full device. The script
  // runs before those of the app, so even the first write is affected.
  await page.addInitScript(`Storage.prototype.setItem = () => { throw new DOMException('', 'QuotaExceededError'); }`);
  await page.reload();
  await selectedInbox().waitFor();
  expect(stage.errors).toEqual([]);
});

test('the app starts although its first script is lost on the way, and a page comes in place of the next one', async () => {
  page = await stage.open();
  // Only the first request for this script fails. A second attempt gets through, which is what the
  // app needs to start.
  await page.route('**/index-*.js', (route) => route.abort(), { times: 1 });
  const body = '<!doctype html><title>Hotel Wi-Fi</title>';
  // The answer has status 200 but contains HTML, as when a network puts its own login page in
  // between. The browser refuses it as a script, although the request did not fail.
  await page.route('**/LoginScreen-*.js', (route) => route.fulfill({ contentType: 'text/html', body }), { times: 1 });
  await page.reload();
  await loginButton().waitFor();
});

test('while the app cannot load, the page tells so, and it loads as soon as the connection returns', async () => {
  page = await stage.open();
  // Without a limit this blocks every attempt until the route is removed below.
  await page.route('**/index-*.js', (route) => route.abort());
  await page.reload();
  await page.getByText('Please check your connection').waitFor();
  await page.unroute('**/index-*.js');
  // Going offline and back makes the browser report a returned connection. The app has to react to
  // that within five seconds and without a reload.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await loginButton().waitFor({ timeout: 5000 });
});

test('a message is shown while there is no connection', async () => {
  page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await inbox().waitFor();
  await page.context().setOffline(true);
  const toast = page.getByText('Keine Internetverbindung');
  await toast.waitFor();
  await page.context().setOffline(false);
  await toast.waitFor({ state: 'detached' });
});

test('a failed sign-in can be repeated, and a revoked session leads back to the sign-in', async () => {
  page = await stage.open();
  // Hits the exchange for a token, so the sign-in fails after the user has already been chosen.
  // The repeat goes through the whole sign-in again.
  sandbox.control.fault({ request: 'POST /oauth/token', status: 503 });
  await signIn(page, 'Lena Vogt');
  await page.getByRole('button', { name: 'Try again' }).click();
  await signIn(page, 'Lena Vogt');
  await inbox().waitFor();

  await letTokenExpire(page);
  // With the access token expired and the refresh token revoked, the session cannot be renewed,
  // and the reload has to end at the sign-in.
  sandbox.control.revokeRefreshTokens();
  await page.reload();
  await loginButton().waitFor();

  await signIn(page, 'Lena Vogt');
  await selectedInbox().waitFor();
  await letTokenExpire(page);
  sandbox.control.revokeRefreshTokens();
  // The same without a reload: here it is a request from the running app that finds the session
  // gone.
  await page.getByTestId('CONVERSATION_TAB_ROUTE').nth(1).click();
  await loginButton().waitFor();
});

test('a link opens after the sign-in in its own workspace, and the user can change to another one afterwards', async () => {
  const { id, conversations } = getWorkspace('Tannhof Living UK');
  const [conversationId = ''] = conversations.keys();
  const path = `/inbox/${conversationId}?workspaceId=${id}`;
  const conversation = () => page.getByRole('textbox', { name: 'Write a message' });
  page = await stage.open(path);
  await signIn(page, 'Jana Petersen');
  await conversation().waitFor();
  // No workspace was chosen by hand, although this user has several. It came from the link.
  expect(getActiveId()).toBe(id);

  await page.goBack();
  await openSwitcher();
  await page.getByRole('radio', { name: 'Tannhof Möbel' }).click();
  await selectedInbox().waitFor();
  // Watched for a while, because the link that opened the app must not pull the user back into its
  // workspace.
  expect(await atRest(getActiveId, 1500)).toBe(getWorkspace().id);

  // Open the same link again while another workspace is active.
  await page.evaluate(`corvalineLink(location.origin + '${path}')`);
  await conversation().waitFor();
  expect(getActiveId()).toBe(id);
  expect(page.url()).toContain(conversationId);
  await page.goBack();
  await selectedInbox().waitFor();
  expect(stage.errors).toEqual([]);
});

test('"back" while the app starts leads to the screen below', async () => {
  page = await openInbox();
  await page.getByTestId('CONVERSATION_CELL').first().click();
  await page.getByTestId('COMPOSER').waitFor();
  await page.evaluate(() => {
    // Without these the app waits for the platform.
    for (const key of ['account', 'corvaline-query-cache']) localStorage.removeItem(key);
  });
  sandbox.control.fault({ request: 'GET /v1/users/me', delay: 2000, times: 2 });
  // Set up before the reload, so the request cannot be missed. Going back only after it has been
  // sent makes sure that the step falls into the two seconds in which the app is still loading the
  // user.
  const loading = page.waitForRequest(/users\/me$/);
  await page.reload();
  await loading;
  // The reload happened on the conversation, so the inbox list below it has to appear although it
  // was never drawn since the restart.
  await page.goBack();
  await selectedInbox().waitFor();
  expect(stage.errors).toEqual([]);
});
