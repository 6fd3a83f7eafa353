/*
 * Tests what happens when access is missing, late or withdrawn: requests that hang, sign-outs,
 * removed members and conversations out of reach. Faults are set in the sandbox, the app is driven
 * through one or more tabs, and the tests then look at the screen, the browser's storage or the
 * messages that the platform received. Held requests stay held until `clearFaults`, so the tests
 * call it before the next user signs in.
 */
import type { Page } from 'playwright-core';
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getMember, getWorkspace, listOpen, page, sandbox } from './support/inbox';
import { letTokenExpire } from './support/letTokenExpire';
import { field, getOpenId, openChat, press, rows } from './support/screen';
import { signIn } from './support/stage';

beginAtInbox();

const loginButton = (tab = page) => tab.getByTestId('ONBOARDING_LOGIN_BUTTON');
const inbox = (tab = page) => tab.getByTestId('INBOX_TAB');
/**
 * The high count also catches the app's retries. With a single held request, the next attempt
 * would be answered and the test would prove nothing.
 */
const hold = (request: string) => sandbox.control.fault({ request, hold: true, times: 1000 });
const getSent = () => sandbox.control.received('POST /v4/messages');

/** An inbox that Jana cannot see. */
const findClosedInbox = () => [...getWorkspace().inboxes.keys()].find((id) => !getMember().inboxIds.includes(id)) ?? '';

/** Signs out in the settings, or on the error screen if the app could not start. */
async function signOut(tab: Page) {
  const logout = tab.getByRole('button', { name: /Logout|Abmelden/ });
  // Either control may appear first, depending on whether the app could start. This wait has to
  // come before `isVisible`, which answers at once and does not wait.
  await logout.or(inbox(tab)).first().waitFor({ timeout: 20_000 });
  if (await inbox(tab).isVisible()) await tab.getByTestId('PROFILE_TAB').click();
  await logout.click();
  await loginButton(tab).waitFor({ timeout: 3000 });
}

test.each([
  ['the renewal of the token', 'POST /oauth/token'],
  ['the list of workspaces', 'GET /v1/users/workspaces'],
  ['the user', 'GET /v1/users/me'],
  ['the inboxes', 'GET /v5/inboxes'],
  ['the conversations', 'GET /v6/conversations'],
  ['the unread counts', 'GET /*/unread'],
  ['the colleagues', 'GET /v1/users'],
  ['the reviews’ settings', 'GET /v1/review-configs'],
  ['the token for searches', 'POST /v2/search/token'],
  ['the live connection', 'POST /v5/pusher'],
  ['anything', '* /*'],
])(
  'if the platform never answers the request for %s, the user can still sign out, and another one can sign in',
  async (_, request) => {
    // With a valid token the app would have no reason to renew it, and the held request would
    // never be made.
    if (request === 'POST /oauth/token') await letTokenExpire(page);
    // Without this, stored answers could fill the screen and hide that a request hangs.
    await page.evaluate(() => localStorage.removeItem('corvaline-query-cache'));
    hold(request);
    // The clock has to be replaced before the reload, so that the timers of the newly loaded app
    // already run on it and can be moved forward.
    await page.clock.install();
    await page.reload();
    // Let the app's time limits pass: first the one for the token, then those for the requests that need it.
    for (let limits = 0; limits < 2; limits++) {
      // Moves the clock only once no new requests arrive. Otherwise a time limit that starts after
      // the jump would still be running.
      await atRest(() => sandbox.control.received().length);
      await page.clock.fastForward(15_000);
    }
    await signOut(page);

    sandbox.control.clearFaults();
    await signIn(page, 'Lena Vogt');
    await rows().first().waitFor();
    // Nothing of the first user may remain in the browser's storage once the second one is signed
    // in.
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Jana|jana/);
  },
);

test('a message that waits for a token is not sent after a sign-out, not even by the next user', async () => {
  await rows().first().click();
  await field().fill('From Jana');
  // The order matters: the token expires and its renewal is held before "Send", so the message is
  // still waiting when Jana signs out.
  await letTokenExpire(page);
  hold('POST /oauth/token');
  await press('Send');
  await page.goBack();
  await signOut(page);

  sandbox.control.clearFaults();
  await signIn(page, 'Lena Vogt');
  await rows().first().waitFor();
  // Watches for a second, because a message that was kept would be sent only after the new token
  // has arrived.
  expect(await atRest(getSent, 1000)).toEqual([]);
});

test('signing in or out in one browser tab does the same in all others', async () => {
  const { origin } = new URL(page.url());
  // Pages of the same context share their storage, as tabs of one browser do.
  const [second, third] = [await page.context().newPage(), await page.context().newPage()];
  const tabs = [page, second, third];
  await third.goto(origin);
  await rows(third).first().click();
  // Lena sees only the conversations that are assigned to her.
  const lena = [...getWorkspace().members.values()].find(({ firstName }) => firstName === 'Lena');
  // Lena must be able to open the same conversation. In one that she cannot see, Jana's leftover
  // text would go unnoticed.
  const shared = listOpen().find(({ assignedUserIds }) => assignedUserIds.includes(lena?.id ?? ''));
  await second.goto(`${origin}/inbox/${shared?.id}`);
  await field(second).fill('From Jana');

  await signOut(page);
  for (const tab of tabs) await loginButton(tab).waitFor();
  await signIn(third, 'Lena Vogt');
  for (const tab of tabs) await rows(tab).first().waitFor();
  await openChat(getCustomerName(shared?.contactId ?? ''), second);
  // Waits until the value is stable, since a stored draft could be filled in a moment after the
  // field appears.
  expect(await atRest(() => field(second).inputValue())).toBe('');
  await second.goBack();
  await signOut(second);
  for (const tab of tabs) await loginButton(tab).waitFor();
});

test('a user who was removed from the workspace can choose another one', async () => {
  getWorkspace().members.delete(getMember().id);
  await page.reload();
  await press(/^Tannhof Living UK/);
  await rows().first().waitFor();
});

// The ids are found by functions because this table is built when the tests are defined, before
// there is a workspace to search.
test.each<[string, findId: () => string | undefined]>([
  ['does not exist', () => 'unknown'],
  [
    'is in an inbox without access',
    () => [...getWorkspace().conversations.values()].find(({ inboxId }) => inboxId === findClosedInbox())?.id,
  ],
])('a link to a conversation that %s leads to the list', async (_, findId) => {
  await page.goto(`${new URL(page.url()).origin}/inbox/${findId()}`);
  await press('Understood');
  await rows().first().click();
  await field().waitFor();
});

test('a conversation closes when it is moved to an inbox without access, and its typed text is kept', async () => {
  await rows().first().click();
  await field().fill('Half a sentence');
  // Read while the conversation is still open, because the move closes it.
  const conversationId = getOpenId();
  const { inboxId = '' } = getWorkspace().conversations.get(conversationId) ?? {};
  sandbox.control.colleagueMoves({ conversationId, inboxId: findClosedInbox() });
  await press('Understood');
  await rows().first().waitFor();

  // Moving it back to its first inbox restores access, so the link opens it again and the draft
  // can be compared.
  sandbox.control.colleagueMoves({ conversationId, inboxId });
  await page.goto(`${new URL(page.url()).origin}/inbox/${conversationId}`);
  await expectSoon(() => field().inputValue(), 'Half a sentence');
});
