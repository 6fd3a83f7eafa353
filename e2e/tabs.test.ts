/*
 * Checks that tabs of one browser respect each other's typed texts, sent messages, sign-outs and
 * choice of workspace. Tabs from `openTab` belong to the browser context of the main page, so they
 * share its cookies and storage. The tests act in one tab and read the outcome in another, and
 * `countReceived` looks into the sandbox's data to tell what has arrived there.
 */
import type { Page } from 'playwright-core';
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getWorkspace, listWritable, page, sandbox, stage, WORKSPACE } from './support/inbox';
import { field, leave, openNewestChat, press, shown } from './support/screen';
import { signIn } from './support/stage';

beginAtInbox();

const getText = (tab: Page) => field(tab).inputValue();
/**
 * Searches the timelines of all conversations, so a message that landed twice or in a second
 * conversation raises the count. Entries without a payload are skipped.
 */
const countReceived = (text: string) =>
  [...getWorkspace().timelines.values()].flat().filter((entry) => 'payload' in entry && entry.payload === text).length;

/** Opens a conversation in another tab of the same browser. */
async function openTab(conversationId?: string) {
  const tab = await page.context().newPage();
  await tab.goto(new URL(`/inbox/${conversationId}?workspaceId=${getWorkspace().id}`, page.url()).href);
  // Callers type into the tab at once, so it is handed over only when its text field is there.
  await field(tab).waitFor();
  return tab;
}

test('texts typed in two tabs are all kept, and a text that one tab has sent is gone from the other', async () => {
  const [a, b] = listWritable();
  const [first, second] = [await openTab(a?.id), await openTab(b?.id)];
  await field(first).fill('An A');
  await field(second).fill('An B');
  // This tab has conversation A open too, but types nothing there.
  const third = await openTab(a?.id);
  // The keys are typed at the caret, so it must stand at the end first: "An A" then becomes "An A,
  // mit Gruß". Using `fill` would replace the text instead.
  await field(first).press('End');
  await field(first).pressSequentially(', mit Gruß');
  // The third tab leaves conversation A after the first has typed more. If leaving stored the
  // third tab's own view of the text, the first would lose its addition, which the reload would
  // reveal.
  await leave(third);
  for (const tab of [first, second]) await tab.reload();
  await expectSoon(() => getText(first), 'An A, mit Gruß');
  await expectSoon(() => getText(second), 'An B');

  const fourth = await openTab(a?.id);
  await expectSoon(() => getText(fourth), 'An A, mit Gruß');
  await field(first).press('Enter');
  await expectSoon(() => getText(fourth), '');
  // Changing the text of conversation B after the send must not bring back the sent text of A. The
  // reload then makes the fourth tab read its text afresh.
  await field(second).press('!');
  await fourth.reload();
  await field(fourth).waitFor();
  expect([await atRest(() => getText(fourth)), countReceived('An A, mit Gruß')]).toEqual(['', 1]);
});

test('a sign-out in one tab keeps what was typed in another', async () => {
  const [a, b] = listWritable();
  const [first, second] = [await openTab(a?.id), await openTab(b?.id)];
  await field(first).fill('An A');
  await field(second).fill('An B');
  await leave(first);
  await first.getByTestId('PROFILE_TAB').click();
  await press('Logout', first);
  await second.getByTestId('ONBOARDING_LOGIN_BUTTON').waitFor();
  await signIn(second, 'Jana Petersen');
  // After the sign-in either the choice of a workspace or the inbox may come. `first` keeps the
  // wait from failing if both match at once.
  await second.getByRole('button', { name: WORKSPACE }).or(second.getByTestId('INBOX_TAB')).first().waitFor();
  const [third, fourth] = [await openTab(a?.id), await openTab(b?.id)];
  await expectSoon(() => getText(third), 'An A');
  await expectSoon(() => getText(fourth), 'An B');
});

test('a tab that is opened while another one sends a message does not take it for lost', async () => {
  const [a] = listWritable();
  const first = await openTab(a?.id);
  let letArrive = () => {};
  // The executor runs immediately, so `letArrive` already holds the real `resolve` when the
  // request is held below.
  const hold = new Promise<void>((resolve) => {
    letArrive = resolve;
  });
  sandbox.control.fault({ request: 'POST /v4/messages', hold });
  await field(first).fill('Ihr Sofa ist da');
  await field(first).press('Enter');
  // This tab opens while the request is still on hold. It has to show the message as on its way,
  // neither as failed nor as text in the composer.
  const second = await openTab(a?.id);
  await second.getByText('Ihr Sofa ist da').waitFor();
  expect(await atRest(() => second.getByText('Message was not sent.').count(), 1000)).toBe(0);
  letArrive();
  await expectSoon(() => countReceived('Ihr Sofa ist da'), 1);
  // The second tab hears of the message a moment later, and must not show it twice then.
  expect(await atRest(() => shown('Ihr Sofa ist da', second).count())).toBe(1);
  expect(await second.getByText('Message was not sent.').count()).toBe(0);
  expect(await getText(second)).toBe('');
});

test('a reload shows the same conversation although another tab has changed the workspace', async () => {
  await openNewestChat();
  await field().fill('Gleich');
  const other = await page.context().newPage();
  await other.goto(new URL('/', page.url()).href);
  await other.getByTestId('PROFILE_TAB').click();
  await other.getByTestId('SETTINGS_WORKSPACE').click();
  await other.getByRole('radio', { name: 'Tannhof Living UK' }).click();
  // Both locators must match the same element, so this waits until the inbox tab is the selected
  // one and not merely present.
  await other.getByTestId('INBOX_TAB').and(other.locator('[aria-selected=true]')).waitFor();
  await page.reload();
  await field().waitFor();
  await expectSoon(() => getText(page), 'Gleich');
  expect(stage.errors).toEqual([]);
});
