/*
 * Plays random changes against two signed-in devices, Jana's and Emre's, and compares their unread
 * marks with counts computed from the platform's own answers. `play` first clears everything, then
 * makes changes one by one while checking the tabs, then repeats them under bad conditions through
 * `playBadly`. The full screens are compared after each of these two phases. Finally Jana reads
 * everything that is left, which must clear both tabs. The changes go to the sandbox's shared
 * world, so what one device reads or receives also affects later steps.
 */
import type { Page } from 'playwright-core';
import { createRandom, type Random } from '../sandbox/data/build/random';
import type { ConversationRecord, WorkspaceData } from '../sandbox/data/world';
import type { UnreadConversation } from '../src/model/conversation';
import type { UnreadChatEntry } from '../src/model/teamChat';
import { atRest } from './support/atRest';
import { comeBack } from './support/comeBack';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, openInbox, page, sandbox, WORKSPACE } from './support/inbox';
import { playBadly } from './support/playBadly';
import { drawer, hasOpened, inboxTitle, leave, press } from './support/screen';
import { SEEDS } from './support/seeds';

const STEPS = 30;

/**
 * Pairs each tab with the test id of its rows, so that `readOne` can work on both lists.
 */
const LISTS = [
  ['INBOX_TAB', 'CONVERSATION_CELL'],
  ['TEAMCHAT_TAB', 'TEAMCHAT_ROW'],
] as const;

beginAtInbox();

const getWorkspaces = () => [...sandbox.control.world.workspaces.values()];
const PEOPLE = ['Jana', 'Emre'] as const;
type Person = (typeof PEOPLE)[number];
const findMember = ({ members }: WorkspaceData, person: Person) =>
  [...members.values()].find(({ firstName }) => firstName === person);

/** The unread counts that the screens should show, computed from the platform's answers for this person. */
async function getExpected(person: Person) {
  // Takes the address from the first workspace that has this person. One token then serves for all
  // their workspaces, and the header selects which one is asked.
  const { email } = getWorkspaces().flatMap((one) => findMember(one, person) ?? [])[0] ?? {};
  const { id_token: token } = await sandbox.control.signIn({ email });
  const marked: string[] = [];
  let counts = {};
  for (const workspace of getWorkspaces().filter((one) => findMember(one, person))) {
    const headers = { Authorization: `Bearer ${token}`, 'X-Corvaline-Workspace-Id': workspace.id };
    const ask = async (path: string) => (await fetch(sandbox.origin + path, { headers })).json();
    const conversations: UnreadConversation[] = await ask('/v1/conversations/unread');
    const chats: UnreadChatEntry[] = await ask('/teamchat/v1/chats/unread');
    // Conversations mark a workspace only if one is open, while any unread chat entry is enough.
    if (conversations.some(({ status }) => status === 'OPEN') || chats.length > 0) marked.push(workspace.name);
    // The other workspaces only contribute their mark. The detailed counts belong to the one that
    // is on the screen.
    if (workspace.name !== WORKSPACE) continue;
    // Conversations that are done still count here, unlike in the mark of the workspace above.
    const waiting = conversations.filter(({ status }) => status !== 'SPAM' && status !== 'ARCHIVED');
    const member = findMember(workspace, person);
    // A muted inbox lowers the number but not the dot. With three waiting conversations, one of
    // them in a muted inbox, the tab has its dot and "All conversations" shows 2.
    const heard = waiting.filter(({ inboxId }) => !workspace.inboxes.get(inboxId)?.mutedBy.has(member?.id ?? ''));
    // Adds up messages, not chats: two groups with 2 and 3 unread messages give 5.
    const sum = (type: string) =>
      chats.reduce((total, one) => total + (one.type === type ? one.unreadMessageCount : 0), 0);
    counts = {
      'Inbox tab': waiting.length > 0,
      'Team chat tab': chats.length > 0,
      'All conversations': heard.length,
      Groups: sum('GROUP'),
      'Direct messages': sum('DIRECT'),
      Threads: sum('THREAD'),
    };
  }
  return { ...counts, marked: marked.sort() };
}

/** The number at the end of a row's text, or 0 if there is none. */
const getCount = (text: string | null) => Number(/\d+$/.exec(text ?? '')?.[0] ?? 0);
/**
 * `count` does not wait for an element, so a missing dot is reported at once. Callers repeat the
 * reading until it settles.
 */
const hasDot = async (on: Page, tab: string) => (await on.getByTestId(tab).locator('svg circle').count()) > 0;

const readTabs = async (on: Page) => ({
  'Inbox tab': await hasDot(on, 'INBOX_TAB'),
  'Team chat tab': await hasDot(on, 'TEAMCHAT_TAB'),
});

async function readScreens(on: Page) {
  // The tabs are read before anything is clicked, so that they show the state in which the screen
  // was found.
  const tabs = await readTabs(on);
  await on.getByTestId('TEAMCHAT_TAB').click();
  const rows = on.getByTestId('TEAMCHAT_ROW').filter({ visible: true });
  // Waits for a fourth row, because the first two are fixed entries and do not prove that the
  // chats have loaded.
  await rows.nth(3).waitFor();
  const texts = await rows.allTextContents();
  const [directs = '', threads = '', ...chats] = texts;
  // Rows carry no type, so groups are recognized by name. The count is cut off first:
  // "Lieferplanung3" becomes "Lieferplanung" and is found, while a direct chat, whose name is not
  // in the set, is left out.
  const groups = new Set(getWorkspaces().flatMap((one) => [...one.chats.values()].flatMap(({ name }) => name ?? [])));
  const isGroup = (text: string) => groups.has(text.replace(/\d+$/, ''));

  await on.getByTestId('INBOX_TAB').click();
  await inboxTitle(on).click();
  // The first button shows the user.
  const all = drawer(on).getByRole('button').nth(1);
  await all.waitFor();
  // A closed drawer does not update its counts. It does so while it opens.
  const conversations = getCount(await atRest(() => all.textContent(), 300));
  await on.keyboard.press('Escape');
  // The drawer has to be gone before the next tab is clicked, or it could still catch the press.
  await drawer(on).waitFor({ state: 'hidden' });

  await on.getByTestId('PROFILE_TAB').click();
  await on.getByTestId('SETTINGS_WORKSPACE').click();
  await on.getByRole('radio').first().waitFor();
  const marked = on.getByRole('radio').filter({ has: on.getByTestId('BADGE') });
  // Both sides are sorted, because the order in which workspaces are listed does not matter here.
  const names = (await marked.allTextContents()).map((text) => text.trim()).sort();
  await on.keyboard.press('Escape');
  await on.getByRole('radio').first().waitFor({ state: 'hidden' });
  return {
    ...tabs,
    'All conversations': conversations,
    Groups: chats.filter(isGroup).reduce((sum, text) => sum + getCount(text), 0),
    'Direct messages': getCount(directs),
    Threads: getCount(threads),
    marked: names,
  };
}

/** Marks all messages as read, for everybody. */
function readEverything() {
  // Writes to the stored records directly instead of through `control`, so the devices cannot rely
  // on an event. `play` therefore brings them back to the app afterwards.
  for (const { conversations, timelines, chatItems } of getWorkspaces()) {
    for (const one of conversations.values()) one.unreadCount = 0;
    // Not every timeline entry has a read status, and those without one are left as they are.
    for (const entry of [...timelines.values()].flat()) if ('readStatus' in entry) entry.readStatus = 'READ';
    for (const { unreadBy } of [...chatItems.values()].flat()) unreadBy.clear();
  }
}

/** Opens the last visible row with unread messages and returns to the list. Returns false if there is none. */
async function readOne(on: Page, [tab, row]: (typeof LISTS)[number]) {
  await on.getByTestId(tab).click();
  const rows = on.getByTestId(row).filter({ visible: true });
  await rows.nth(2).waitFor();
  // In the team chat the first two rows lead to all direct chats and to all threads.
  const isUnread = await rows.evaluateAll((all) => all.map((one) => !!one.querySelector('[data-testid=BADGE]')));
  // Searching from the end gives the lowest unread row. In the team chat, unread rows 0, 1 and 4
  // give 4, and rows 0 and 1 alone give -1, which ends the loop over this list.
  const place = isUnread.findLastIndex((is, index) => is && (row === 'CONVERSATION_CELL' || index > 1));
  if (place < 0) return false;
  await rows.nth(place).click();
  // A row that did not open still returns true, so the caller tries again instead of taking the
  // list for read.
  if (!(await hasOpened(on))) return true;
  // A message counts as read only after it was visible for a moment.
  await on.waitForTimeout(500);
  await on.goBack();
  await on.getByTestId(tab).waitFor();
  return true;
}

/**
 * `readOne` skips the row of threads, so their replies are marked here through the menu.
 */
async function readAllThreads() {
  await page.getByText('Threads', { exact: true }).click();
  await press('Open menu');
  await page.getByText('Mark all as read').click();
  await page.getByText('Mark all as read').waitFor({ state: 'hidden' });
  await leave();
}

/** Some conversations and chats of each workspace that both Jana and Emre see. With only a few, each changes often. */
const findPlaces = () =>
  getWorkspaces().map((workspace) => {
    // Someone who is not a member of a workspace is left out, so only the members found there have
    // to see the place.
    const people = PEOPLE.flatMap((person) => findMember(workspace, person) ?? []);
    const isSeen = ({ status, inboxId }: ConversationRecord) =>
      status === 'OPEN' && people.every(({ inboxIds }) => inboxIds.includes(inboxId));
    return {
      workspace,
      conversations: [...workspace.conversations.values()].filter(isSeen).slice(0, 2),
      chats: [...workspace.chats.values()]
        .filter(({ memberIds }) => people.every(({ id }) => memberIds.includes(id)))
        .slice(0, 2),
    };
  });

/** Changes something in any of the places. The devices learn of it by live events. */
function changeSomething(random: Random, places: ReturnType<typeof findPlaces>, step: number) {
  const { control } = sandbox;
  const { workspace, conversations, chats } = random.pick(places);
  const { id: conversationId } = random.pick(conversations);
  const { id: chatId, memberIds } = random.pick(chats);
  // Only the latest messages are used, so that replies and deletions hit something recent.
  const items = (workspace.chatItems.get(chatId) ?? []).filter(({ type }) => type === 'MESSAGE').slice(-8);
  // The first of these that is not a reply serves as the start of the thread.
  const threadId = items.find(({ parentId }) => !parentId)?.id;
  // This can be Jana or Emre, on another device.
  const by = workspace.members.get(random.pick(memberIds))?.email;
  // Drawn in every step, even if no member is added, as is the author above.
  const newcomer = random.pick([...workspace.members.keys()]);
  // Picks one of the functions and calls only that one. Random values inside the others are not
  // drawn, so the sequence depends on the choices made, but is the same for the same seed.
  random.pick([
    () => control.customerWrites({ conversationId, text: `Question ${step}` }),
    () => control.colleagueAnswers({ conversationId, text: `Answer ${step}` }),
    () => control.colleagueNotes({ conversationId, text: `Note ${step}` }),
    () => control.colleagueChangesStatus({ conversationId, status: random.pick(['DONE', 'ARCHIVED']) }),
    () => control.colleagueChangesStatus({ conversationId, status: 'OPEN' }),
    () => control.colleagueWrites({ chatId, by, text: `Remark ${step}` }),
    () => control.colleagueWrites({ chatId, threadId, by, text: `Reply ${step}` }),
    () => control.colleagueDeletes({ chatId, messageId: random.pick(items.slice(-3)).id }),
    () => control.colleagueAddsMembers({ chatId, memberIds: [newcomer] }),
  ])();
}

async function play(seed: number) {
  // One generator serves the whole run, so a failing seed can be repeated with the same choices.
  // An additional draw anywhere shifts all later ones.
  const random = createRandom(seed);
  const emre = await openInbox('Emre Aydın');
  const phones: [Person, Page][] = [
    ['Jana', page],
    ['Emre', emre],
  ];
  const returnToApp = () => Promise.all(phones.map(([, phone]) => comeBack(phone)));
  const compare = async () => {
    // The expected counts are fetched once per person, before the screen is read repeatedly.
    // Nothing may change on the platform in the meantime.
    for (const [person, phone] of phones)
      await expectSoon(async () => [person, await readScreens(phone)], [person, await getExpected(person)]);
  };
  await atRest(() => sandbox.control.received().length, 1000);
  readEverything();
  await returnToApp();
  // Chosen once, so later changes of status or members do not alter which places are used.
  const places = findPlaces();

  for (let step = 0; step < STEPS; step++) {
    changeSomething(random, places, step);
    // In 30 steps this happens after steps 7, 15 and 23. Only Jana reads here.
    if (step % 8 === 7) {
      await readOne(page, random.pick(LISTS));
      // There is no live event for what a colleague has read, so Emre's device has to load it.
      await comeBack(emre);
    }
    // Waits until both devices stop changing before asking the platform. Reading only the tabs
    // leaves the screens untouched, so each step can afford it.
    const tabs = await atRest(() => Promise.all(phones.map(([, phone]) => readTabs(phone))), 400);
    // The step and the person are part of the comparison only to name them in a failure.
    // `toMatchObject` ignores the counts that the tabs do not show.
    for (const [index, [person]] of phones.entries())
      expect([step, person, await getExpected(person)]).toMatchObject([step, person, tabs[index]]);
  }
  await compare();

  const act = async (step: number) => {
    changeSomething(random, places, step);
    if (step % 10 === 9) for (const [, phone] of phones) await readOne(phone, random.pick(LISTS));
  };
  await playBadly({ seed, steps: STEPS, act });
  // Both devices return to the app before the comparison, so that they can catch up on what they
  // missed.
  await returnToApp();
  await compare();
  // From here on only Jana's device is needed, and Emre's can no longer read anything.
  await emre.context().close();

  // After everything was read, nothing may be left that counts as unread.
  for (const list of LISTS) while (await readOne(page, list));
  await readAllThreads();
  await expectSoon(() => readTabs(page), { 'Inbox tab': false, 'Team chat tab': false });
  expect(await getExpected('Jana')).toMatchObject({ 'Inbox tab': false, 'Team chat tab': false });
}

// Each seed becomes a test of its own, so one failing sequence does not stop the others.
for (const seed of SEEDS) test(`all unread counts and marks agree with the platform (seed ${seed})`, () => play(seed));
