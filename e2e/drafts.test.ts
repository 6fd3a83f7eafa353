/*
 * Checks the list of drafts and sent messages and the ways between it, a conversation and the
 * inbox. Flags are switched on in the running app before each test, as the list depends on them.
 * Texts typed in a conversation are then looked up as cards in the list, and deletions are
 * followed through the requests that the sandbox received.
 */
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, page, sandbox, stage } from './support/inbox';
import { field, leave, openDrafts, press, rows } from './support/screen';

const FLAGS = ['ma-drafts-tab', 'ma-persist-draft', 'ma-draft-controller'];

beginAtInbox();
beforeEach(async () => {
  // Calls a function of the app in the page, so the app has to be loaded by now.
  for (const flag of FLAGS) await page.evaluate(`corvalineFlags('${flag}', true)`);
});

const list = () => page.getByTestId('DRAFTS_SCREEN');
const card = (text: string) => list().getByRole('button').filter({ hasText: text });

test('an unfinished message is in the list of drafts, from which it can be continued', async () => {
  await rows().first().click();
  await field().fill('Wir haben den Tisch');
  await leave();

  await openDrafts();
  await card('Wir haben den Tisch').click();
  // Opening the draft may leave the caret anywhere. End makes sure that the new words are added
  // behind the old ones.
  await field().press('End');
  await field().pressSequentially(' gefunden');
  await leave();

  // The list of drafts was closed when the conversation opened, so the way back leads to the inbox.
  await page.getByTestId('INBOX_HEADER').waitFor();
  await openDrafts();
  await card('Wir haben den Tisch gefunden').waitFor();
  expect(stage.errors).toEqual([]);
});

test('a draft stays in the list until the platform has deleted it', async () => {
  await openDrafts();
  // Found by its text, not by its role: behind a dialog nothing has a role.
  const draft = list().getByText('Leon Zöllner');
  // A press of 800 ms counts as a long press and opens the menu, where a short one would open the
  // draft.
  await draft.click({ delay: 800 });
  await press('Delete');
  await page.getByText('Do you really want to delete this draft?').waitFor();

  const request = 'PUT /v1/drafts/deleted';
  // Refuses the first deletion. The draft must stay, and the dialog must still offer Delete for
  // the second attempt.
  sandbox.control.fault({ request, status: 500 });
  const countRequests = () => sandbox.control.received(request).length;
  await press('Delete');
  await expectSoon(countRequests, 1);
  expect(await draft.count()).toBe(1);
  await press('Delete');
  await draft.waitFor({ state: 'detached' });
  // One request for each press: the app has not repeated the failed one by itself.
  expect(countRequests()).toBe(2);
});

test('a sent message opens its conversation at this message', async () => {
  await openDrafts();
  await page.getByRole('tab', { name: 'Sent' }).click();
  const sent = list().getByRole('button').filter({ hasText: 'Angus Fletcher' }).first();
  await sent.click();
  await page.getByTestId('DRAFTS_SCREEN').waitFor({ state: 'hidden' });
  await page.getByTestId('HIGHLIGHT').waitFor();
  // The same text can also stand in a row of the inbox, so hidden matches are left out and the
  // last visible one is taken.
  await page.getByText("I've spoken to the driver").filter({ visible: true }).last().waitFor();
  await leave();
  await page.getByTestId('INBOX_HEADER').waitFor();
});
