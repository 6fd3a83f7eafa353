import type { Page } from 'playwright-core';
import { createRandom } from '../sandbox/data/build/random';
import { atRest } from './support/atRest';
import { comeBack } from './support/comeBack';
import {
  beginAtInbox,
  getCustomerName,
  getMember,
  getWorkspace,
  listOpen,
  openInbox,
  page,
  sandbox,
} from './support/inbox';
import { playBadly } from './support/playBadly';
import { readTimeline } from './support/readTimeline';
import { field, hasOpened, openChat, rows } from './support/screen';
import { SEEDS } from './support/seeds';

const STEPS = 40;

beginAtInbox();

/** The texts of the first rows, from top to bottom. */
const readRows = (on: Page) =>
  rows(on).evaluateAll((all) =>
    all
      .map((row) => ({
        top: row.getBoundingClientRect().top,
        text: [...row.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent).join(' | '),
      }))
      .filter(({ top }) => top < 700)
      .sort((a, b) => a.top - b.top)
      .map(({ text }) => text),
  );

/** The texts of the first rows in each tab of the inbox. */
async function readInbox(on: Page) {
  const loader = on.getByRole('progressbar').filter({ visible: true }).first();
  const readLoaded = async () => {
    // A list that is still loading would look like an empty one.
    await loader.waitFor({ state: 'hidden' });
    return readRows(on);
  };
  const lists: Record<string, string[]> = {};
  for (const tab of ['Open', 'Snooze', 'Done']) {
    // The first tab is already open, and pressing it again could load its list.
    if (tab !== 'Open') {
      await on.getByRole('tab', { name: tab, exact: true }).click();
    }
    lists[tab] = await atRest(readLoaded, 1200);
  }
  return lists;
}

const findConversations = () => listOpen().filter(({ inboxId }) => getMember().inboxIds.includes(inboxId));

/** Opens the inbox on a new device, which has not received any live events yet. */
async function openFresh() {
  const fresh = await openInbox();
  await rows(fresh).first().waitFor();
  return fresh;
}

async function playInbox(seed: number) {
  page.setDefaultTimeout(8000);
  const { control } = sandbox;
  const random = createRandom(seed);
  const { inboxes } = getWorkspace();
  const ids = findConversations()
    .slice(0, 12)
    .map(({ id }) => id);
  await atRest(() => readRows(page), 1000);

  // A dialog appears when a colleague moves the open conversation to an inbox without access.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Understood' }), (button) => button.click());
  const acts: ((conversationId: string, step: number) => unknown)[] = [
    (conversationId, step) => control.customerWrites({ conversationId, text: `Question ${step}` }),
    (conversationId, step) => control.colleagueAnswers({ conversationId, text: `Answer ${step}` }),
    (conversationId, step) => control.colleagueNotes({ conversationId, text: `Note ${step}` }),
    (conversationId) => control.colleagueAssigns({ conversationId }),
    (conversationId) => control.customerReads({ conversationId }),
    (conversationId) => control.colleagueChangesStatus({ conversationId, status: random.pick(['OPEN', 'DONE']) }),
    (conversationId) => control.colleagueMoves({ conversationId, inboxId: random.pick([...inboxes.keys()]) }),
    // The user of this device opens a conversation.
    async () => {
      // Only rows that are in sight as a whole: the browser would scroll to others, and the list would then stay there.
      await rows(page).nth(random.int(0, 2)).click();
      if (await hasOpened()) await page.goBack();
      await rows(page).first().waitFor();
    },
  ];
  await playBadly({ seed, steps: STEPS, act: (step) => random.pick(acts)(random.pick(ids), step) });
  await comeBack(page);

  const fresh = await openFresh();
  const expected = await readInbox(fresh);
  await fresh.context().close();
  expect(await readInbox(page)).toEqual(expected);
}

async function playConversation(seed: number) {
  page.setDefaultTimeout(8000);
  const { control } = sandbox;
  const random = createRandom(seed);
  const chats = findConversations().filter(({ type }) => type === 'WHATS_APP');
  const { id: conversationId, contactId } = random.pick(chats.slice(0, 6));
  const customer = getCustomerName(contactId);
  await rows(page).first().waitFor();
  // Move the conversation to the top of the list.
  control.customerWrites({ conversationId, text: 'Hello?' });
  await openChat(customer);

  const notes: string[] = [];
  const acts: ((step: number) => unknown)[] = [
    (step) => control.customerWrites({ conversationId, text: `Question ${step}` }),
    (step) => control.colleagueAnswers({ conversationId, text: `Answer ${step}` }),
    () => control.customerReads({ conversationId }),
    () => control.colleagueAssigns({ conversationId }),
    (step) => notes.push(control.colleagueNotes({ conversationId, text: `Note ${step}` }).noteId),
    () => {
      const noteId = notes.shift();
      if (noteId) control.colleagueDeletesNote({ conversationId, noteId });
    },
    async (step) => {
      await field().fill(`My answer ${step}`);
      await page.keyboard.press('Control+Enter');
    },
    async () => {
      await page.goBack();
      await openChat(customer);
    },
  ];
  await playBadly({ seed, steps: STEPS, act: (step) => random.pick(acts)(step) });
  await comeBack(page);

  const fresh = await openFresh();
  await openChat(customer, fresh);
  const expected = await readTimeline(fresh);
  await fresh.context().close();
  expect(expected).toHaveLength(60);
  expect(await readTimeline(page)).toEqual(expected);
}

for (const seed of SEEDS) {
  test(`after lost live events and a return to the app, the inbox is the same as on a new device (seed ${seed})`, () =>
    playInbox(seed));
  test(`after lost live events and a return to the app, a conversation is the same as on a new device (seed ${seed})`, () =>
    playConversation(seed));
}
