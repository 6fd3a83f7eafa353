import type { Page } from 'playwright-core';
import { createRandom } from '../sandbox/data/build/random';
import type { WorkspaceData } from '../sandbox/data/world';
import type { UnreadConversation } from '../src/model/conversation';
import type { UnreadChatEntry } from '../src/model/teamChat';
import { beginAtInbox, page, stage, WORKSPACE } from './support/inbox';
import { signIn } from './support/stage';

// The same seed brings about the same run. `SEEDS=7,8,9` tries others.
const SEEDS = (process.env.SEEDS ?? '1,2').split(',').map(Number);
const STEPS = 50;

beginAtInbox();

const getWorkspaces = () => [...stage.sandbox.control.world.workspaces.values()];
type Person = 'Jana' | 'Emre';
const findMember = ({ members }: WorkspaceData, person: Person) =>
  [...members.values()].find(({ firstName }) => firstName === person);

/** What the platform counts for a person, in the words of the screens. */
async function askPlatform(person: Person, open: string) {
  const { email } = getWorkspaces().flatMap((one) => findMember(one, person) ?? [])[0] ?? {};
  const { id_token: token } = await stage.sandbox.control.signIn({ email });
  const marked: string[] = [];
  let counts = {};
  for (const workspace of getWorkspaces().filter((one) => findMember(one, person))) {
    const headers = { Authorization: `Bearer ${token}`, 'X-Corvaline-Workspace-Id': workspace.id };
    const ask = async (path: string) => (await fetch(stage.sandbox.origin + path, { headers })).json();
    const conversations: UnreadConversation[] = await ask('/v1/conversations/unread');
    const chats: UnreadChatEntry[] = await ask('/teamchat/v1/chats/unread');
    if (conversations.some(({ status }) => status === 'OPEN') || chats.length > 0) marked.push(workspace.name);
    if (workspace.name !== open) continue;
    const waiting = conversations.filter(({ status }) => status !== 'SPAM' && status !== 'ARCHIVED');
    const member = findMember(workspace, person);
    const heard = waiting.filter(({ inboxId }) => !workspace.inboxes.get(inboxId)?.mutedBy.has(member?.id ?? ''));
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

/** The number at the end of a row, 0 without one. */
const getCount = (text: string | null = '') => Number(/\d+$/.exec(text ?? '')?.[0] ?? 0);
const hasDot = async (on: Page, tab: string) => (await on.getByTestId(tab).locator('svg circle').count()) > 0;

async function readScreens(on: Page) {
  await on.getByTestId('TEAMCHAT_TAB').click();
  const rows = on.getByTestId('TEAMCHAT_ROW').filter({ visible: true });
  await rows.nth(3).waitFor();
  const texts = await rows.allTextContents();
  const [directs = '', threads = '', ...chats] = texts;
  const groups = new Set(getWorkspaces().flatMap((one) => [...one.chats.values()].flatMap(({ name }) => name ?? [])));
  const isGroup = (text: string) => groups.has(text.replace(/\d+$/, ''));
  const dots = { 'Inbox tab': await hasDot(on, 'INBOX_TAB'), 'Team chat tab': await hasDot(on, 'TEAMCHAT_TAB') };

  await on.getByTestId('INBOX_TAB').click();
  await on.getByTestId('INBOX_HEADER').getByRole('button').first().click();
  // Below the person themself.
  const all = on.getByTestId('DRAWER_MENU').getByRole('button').nth(1);
  await all.waitFor();
  const conversations = getCount(await all.textContent());
  await on.keyboard.press('Escape');
  await on.getByTestId('DRAWER_MENU').waitFor({ state: 'hidden' });

  await on.getByTestId('PROFILE_TAB').click();
  await on.getByTestId('SETTINGS_WORKSPACE').click();
  await on.getByRole('radio').first().waitFor();
  const marked = on.getByRole('radio').filter({ has: on.getByTestId('BADGE') });
  const names = (await marked.allTextContents()).map((text) => text.trim()).sort();
  await on.keyboard.press('Escape');
  await on.getByRole('radio').first().waitFor({ state: 'hidden' });
  return {
    ...dots,
    'All conversations': conversations,
    Groups: chats.filter(isGroup).reduce((sum, text) => sum + getCount(text), 0),
    'Direct messages': getCount(directs),
    Threads: getCount(threads),
    marked: names,
  };
}

/** Somebody looks elsewhere and comes back. */
const comeBack = (on: Page) =>
  on.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

async function play(seed: number) {
  const { control } = stage.sandbox;
  const random = createRandom(seed);

  /** What happens on the platform, in any workspace. Each of it is told live. */
  function actElsewhere(step: number) {
    const workspace = random.pick(getWorkspaces());
    const jana = findMember(workspace, 'Jana');
    const conversationId = random.pick([...workspace.conversations.keys()]);
    const chat = random.pick(
      [...workspace.chats.values()].filter(({ memberIds }) => memberIds.includes(jana?.id ?? '')),
    );
    const items = workspace.chatItems.get(chat.id) ?? [];
    const threadId = random.pick(items.filter(({ parentId, type }) => !parentId && type === 'MESSAGE')).id;
    // Some of it the people with the phones do themselves, at a desk.
    const by = workspace.members.get(random.pick(chat.memberIds))?.email;
    const status = random.pick(['OPEN', 'DONE', 'ARCHIVED', 'SPAM'] as const);
    random.pick([
      () => control.customerWrites({ conversationId, text: `Question ${step}` }),
      () => control.customerWrites({ conversationId, text: `Question ${step}` }),
      () => control.colleagueAnswers({ conversationId, text: `Answer ${step}` }),
      () => control.colleagueChangesStatus({ conversationId, status }),
      () => control.colleagueMoves({ conversationId, inboxId: random.pick([...workspace.inboxes.keys()]) }),
      () => control.colleagueWrites({ chatId: chat.id, by, text: `Remark ${step}` }),
      () => control.colleagueWrites({ chatId: chat.id, by, text: `Remark ${step}` }),
      () => control.colleagueWrites({ chatId: chat.id, threadId, by, text: `Reply ${step}` }),
      () => control.colleagueDeletes({ chatId: chat.id, messageId: random.pick(items).id }),
      () =>
        chat.type === 'GROUP' &&
        control.colleagueAddsMembers({ chatId: chat.id, memberIds: [random.pick([...workspace.members.keys()])] }),
    ])();
  }

  /** Opens something on the phone, which reads it. */
  async function read(on: Page) {
    const [tab, row] = random.pick([
      ['INBOX_TAB', 'CONVERSATION_CELL'],
      ['TEAMCHAT_TAB', 'TEAMCHAT_ROW'],
    ] as const);
    await on.getByTestId(tab).click();
    const rows = on.getByTestId(row).filter({ visible: true });
    await rows.nth(2).waitFor();
    await rows.nth(random.int(2, 4)).click();
    // Right after a row has left, the list takes no tap.
    const composer = on.getByTestId('COMPOSER').filter({ visible: true });
    const isOpen = await composer.waitFor({ timeout: 2000 }).then(
      () => true,
      () => false,
    );
    if (!isOpen) return;
    await on.waitForTimeout(200);
    await on.goBack();
    await on.getByTestId('INBOX_TAB').waitFor();
  }

  const emre = await stage.open('/');
  await signIn(emre, 'Emre Aydın');
  await emre.getByRole('button', { name: WORKSPACE }).click();
  await emre.getByTestId('INBOX_TAB').waitFor();
  const phones = { Jana: page, Emre: emre } satisfies Record<Person, Page>;

  async function compare() {
    for (const [person, phone] of Object.entries(phones) as [Person, Page][])
      expect([person, await readScreens(phone)]).toEqual([person, await askPlatform(person, WORKSPACE)]);
  }

  await page.waitForTimeout(1500);
  for (let step = 0; step < STEPS; step++) actElsewhere(step);
  await page.waitForTimeout(1500);
  await compare();

  control.disturb({ seed, doubled: 0.2, lost: 0.3, swapped: 0.3 });
  for (let step = 0; step < STEPS; step++) {
    if (step === STEPS / 2) control.dropConnections();
    actElsewhere(step);
    if (step % 10 === 0) for (const phone of Object.values(phones)) await read(phone);
    await page.waitForTimeout(random.int(0, 60));
  }
  control.disturb();
  for (const phone of Object.values(phones)) await comeBack(phone);
  await page.waitForTimeout(1500);
  await compare();
  await emre.context().close();
}

for (const seed of SEEDS)
  test(`every number and every dot is what the platform counts (seed ${seed})`, () => play(seed));
