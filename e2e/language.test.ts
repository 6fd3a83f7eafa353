/*
 * Checks that the visible texts follow the user's language and that the inbox survives without
 * them. Both tests look for the word for yesterday, so the hook first gives every conversation a
 * last message that is one day old.
 */
import { comeBack } from './support/comeBack';
import { beginAnew, getWorkspace, sandbox, stage } from './support/inbox';
import { rows } from './support/screen';
import { signIn } from './support/stage';

beginAnew();
beforeEach(() => {
  // On a Monday evening the demo data has no conversation whose last message is from yesterday.
  const sentAt = new Date(Date.now() - 24 * 3_600_000).toISOString();
  for (const record of getWorkspace().conversations.values())
    record.lastActivity = { type: 'MESSAGE', sentAt, payload: 'Guten Tag' };
});

test('a language chosen on another device changes all visible texts, including times', async () => {
  const page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await page.getByText('Gestern', { exact: true }).first().waitFor();

  // Changes only the stored members, so the open page stays German until it loads the profile
  // again.
  for (const { members } of sandbox.control.world.workspaces.values())
    for (const member of members.values()) member.language = 'ES';
  // The app loads the user's profile again when the user returns to it.
  await comeBack(page);

  await page.getByText('Ayer', { exact: true }).first().waitFor();
  await page.getByText('Equipo', { exact: true }).waitFor();
  expect(await page.getByText(/^(Gestern|Posteingang|Offen)$/).count()).toBe(0);
  expect(stage.errors).toEqual([]);
});

test('the inbox works without texts that could not be loaded, and shows them once they are', async () => {
  const page = await stage.open();
  await signIn(page, 'Lena Vogt');
  const yesterday = page.getByText('Gestern', { exact: true }).first();
  await yesterday.waitFor();

  // Matches scripts such as "/de-Ab12.js", so the rest of the app still loads while these requests
  // are aborted.
  const texts = /\/(de|en)-\w+\.js$/;
  await page.route(texts, (route) => route.abort());
  await page.reload();
  await rows(page).first().waitFor();
  expect(await yesterday.count()).toBe(0);
  await page.unroute(texts);
  // There is no second reload, so the app has to request the texts again by itself.
  await yesterday.waitFor();
});
