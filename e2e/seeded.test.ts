import type { Page } from 'playwright-core';
import { createRandom } from '../sandbox/data/build/random';
import { comeBack } from './support/comeBack';
import { beginAtInbox, getWorkspace, page, stage, WORKSPACE } from './support/inbox';
import { signIn } from './support/stage';

// The same seed brings about the same run. `SEEDS=7,8,9` tries others.
const SEEDS = (process.env.SEEDS ?? '1,2').split(',').map(Number);
const STEPS = 40;

beginAtInbox();

const rows = (on: Page) => on.getByTestId('CONVERSATION_CELL').filter({ visible: true });

/** What the tabs of the inbox show at their beginning, from top to bottom. */
async function readInbox(on: Page) {
  const lists: Record<string, string[]> = {};
  for (const tab of ['Open', 'Snooze', 'Done']) {
    // The first one shows already, and a press could load it anew.
    if (tab !== 'Open') {
      await on.getByRole('tab', { name: tab, exact: true }).click();
      await on.waitForTimeout(1200);
    }
    const found = await rows(on).evaluateAll((all) =>
      all
        .map((row) => ({
          top: row.getBoundingClientRect().top,
          text: [...row.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent).join(' | '),
        }))
        .filter(({ top }) => top < 700)
        .sort((a, b) => a.top - b.top)
        .map(({ text }) => text),
    );
    lists[tab] = found;
  }
  return lists;
}

async function play(seed: number) {
  page.setDefaultTimeout(8000);
  const { control } = stage.sandbox;
  const random = createRandom(seed);
  const { conversations, inboxes, members } = getWorkspace();
  const jana = [...members.values()].find(({ firstName }) => firstName === 'Jana');
  const ids = [...conversations.values()]
    .filter(({ status, inboxId }) => status === 'OPEN' && jana?.inboxIds.includes(inboxId))
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''))
    .slice(0, 12)
    .map(({ id }) => id);
  await rows(page).first().waitFor();
  await page.waitForTimeout(1000);

  const acts: ((conversationId: string, step: number) => unknown)[] = [
    (conversationId, step) => control.customerWrites({ conversationId, text: `Question ${step}` }),
    (conversationId, step) => control.colleagueAnswers({ conversationId, text: `Answer ${step}` }),
    (conversationId, step) => control.colleagueNotes({ conversationId, text: `Note ${step}` }),
    (conversationId) => control.colleagueAssigns({ conversationId }),
    (conversationId) => control.customerReads({ conversationId }),
    (conversationId) => control.colleagueChangesStatus({ conversationId, status: random.pick(['OPEN', 'DONE']) }),
    (conversationId) => control.colleagueMoves({ conversationId, inboxId: random.pick([...inboxes.keys()]) }),
    // The person at this device joins in.
    async () => {
      await rows(page).nth(random.int(0, 3)).click();
      // Right after a row has left, the list takes no tap.
      const composer = page.getByTestId('COMPOSER').filter({ visible: true });
      const isOpen = await composer.waitFor({ timeout: 2000 }).then(
        () => true,
        () => false,
      );
      if (isOpen) await page.goBack();
      await rows(page).first().waitFor();
    },
  ];
  control.disturb({ seed, doubled: 0.2, lost: 0.5, swapped: 0.3 });
  for (let step = 0; step < STEPS; step++) {
    if (step === STEPS / 2) control.dropConnections();
    await random.pick(acts)(random.pick(ids), step);
    await page.waitForTimeout(random.int(0, 60));
  }
  control.disturb();
  await comeBack(page);
  await page.waitForTimeout(1000);

  const fresh = await stage.open('/');
  await signIn(fresh, 'Jana Petersen');
  await fresh.getByRole('button', { name: WORKSPACE }).click();
  await rows(fresh).first().waitFor();
  const expected = await readInbox(fresh);
  await fresh.context().close();
  expect(await readInbox(page)).toEqual(expected);
}

for (const seed of SEEDS)
  test(`after one return to the app the inbox is as in a freshly opened one (seed ${seed})`, () => play(seed));
