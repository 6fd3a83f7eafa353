/*
 * Plays through team chats on the page while the sandbox supplies messages from colleagues, delays
 * and failures. The tests look up a chat in the workspace's data with `findChat`, open it by its
 * name and compare what the page shows with that data. Each test starts on the team chat tab.
 * Positions are compared in pixels, because loading and arriving messages must not move what the
 * user is reading.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { findInView } from './support/findInView';
import { beginAtInbox, getWorkspace, page, sandbox, stage } from './support/inbox';
import { getTop, isInView, leave, press, shown } from './support/screen';
import { loadOlderPages } from './support/scroll';

const SEND = 'POST /teamchat/v1/messages';

beginAtInbox();
beforeEach(async () => {
  await page.getByTestId('TEAMCHAT_TAB').click();
});

/** Finds a group by its name, or a direct chat by the first name of the colleague. */
function findChat(name: string) {
  const { chats, chatItems, members } = getWorkspace();
  // In a direct chat the last member id is taken as the partner. The length of 2 leaves out a chat
  // with any other number of members, such as one that holds a single person.
  const chat = [...chats.values()].find(({ type, memberIds, ...one }) => {
    const partner = members.get(memberIds.at(-1) ?? '');
    return type === 'DIRECT' ? partner?.firstName === name && memberIds.length === 2 : one.name === name;
  });
  if (!chat) throw new Error(`There is no chat "${name}"`);
  // An existing list is returned as the workspace's own array, not as a copy. Tests can therefore
  // read it again later and find messages that were added, edited or deleted meanwhile.
  return { id: chat.id, items: chatItems.get(chat.id) ?? [] };
}

const open = (name: string) => page.getByText(name, { exact: true }).last().click();
/**
 * This takes the last visible text field of any kind, unlike the `field` of the shared helpers,
 * which looks inside the composer. The chat must be open before it is used.
 */
const field = () => page.getByRole('textbox').filter({ visible: true }).last();

async function write(text: string) {
  await field().fill(text);
  await field().press('Enter');
}

test('in a long chat the visible messages stay in place while others load or arrive', async () => {
  const { id, items } = findChat('Lagerfunk');
  // The items run from old to new, so the reversed texts start with the newest. `reverse` changes
  // its array in place, which is harmless here because `map` has made a new one.
  const texts = items.map(({ text }) => text).reverse();
  await open('Lagerfunk');
  await shown('NEW').waitFor();
  await loadOlderPages(5, `GET /teamchat/v2/chats/${id}/timeline`, () => findInView(texts));

  // After five older pages the newest messages are far below the screen. A new one must then be
  // announced by a button and not pull the view down.
  const read = await findInView(texts);
  const top = await getTop(read);
  sandbox.control.colleagueWrites({ chatId: id, text: 'Wer hat den Hubwagen?' });
  await shown('1 unread message').waitFor();
  expect(Math.abs((await getTop(read)) - top)).toBeLessThanOrEqual(2);
  await shown('1 unread message').click();
  await shown('1 unread message').waitFor({ state: 'detached' });
  expect(await atRest(() => isInView('Wer hat den Hubwagen?'))).toBe(true);
  expect(stage.errors).toEqual([]);
});

test('a chat with many unread messages opens at the first of them', async () => {
  const { id } = findChat('Lagerfunk');
  // The number makes each text unique, so the exact search for "Palette 40 steht in Halle 40"
  // below can match only the newest message.
  for (let count = 1; count <= 40; count++)
    sandbox.control.colleagueWrites({ chatId: id, text: `Palette ${count} steht in Halle ${count}` });
  // The demo data contains two more.
  await page.getByRole('button', { name: /^Lagerfunk\s*42$/ }).click();
  await shown('NEW').waitFor();
  expect(await atRest(() => isInView('NEW'))).toBe(true);
  const unread = page.getByText(/^\d+ unread messages$/);
  // `parseInt` reads the leading digits, so "35 unread messages" gives 35. A high number shows
  // that most of the 42 are still below, whereas a chat opened at its end would have few or none
  // left.
  expect(Number.parseInt(await unread.innerText(), 10)).toBeGreaterThan(20);
  await unread.click();
  await shown('Palette 40 steht in Halle 40').waitFor();
  await unread.waitFor({ state: 'detached' });
});

test('a chat of which only some messages have loaded opens at the unread ones', async () => {
  const { id } = findChat('Lieferplanung');
  // The list of threads loads only messages with replies, and the live events below add the newest ones.
  await page.getByText('Threads', { exact: true }).first().click();
  // Waits until the threads are there, because leaving earlier could mean that none of the chat's
  // messages had been loaded.
  await page.getByText(/^Lieferplanung - /).waitFor();
  await leave();
  const texts = ['Wer fährt Tour 4?', 'Niemand?'];
  for (const text of texts) sandbox.control.colleagueWrites({ chatId: id, text });
  await page.getByRole('button', { name: /^Lieferplanung\s*2$/ }).click();
  await shown('NEW').waitFor();
  for (const text of texts) expect(await atRest(() => isInView(text))).toBe(true);
});

test('an unsent message returns to the composer of its own chat; once sent, it can be edited and deleted', async () => {
  const { items } = findChat('Henrik');
  // Reads the array anew at each call, so it follows the sandbox's data through sending, editing
  // and deleting.
  const getLast = () => items.at(-1)?.text;
  await open('Henrik Claasen');
  // The delay leaves time to see the message in the chat, find the composer empty and move on to
  // another chat before the failure arrives. The fault is spent on this attempt, so the second one
  // below succeeds.
  sandbox.control.fault({ request: SEND, status: 500, delay: 1500 });
  await write('Kommst du um zehn?');
  await shown('Kommst du um zehn?').waitFor();
  expect(await field().inputValue()).toBe('');
  await leave();
  await open('Jonas Wiegand');
  // The failure is reported while Jonas's chat is open. After Cancel the text must not appear in
  // his composer but wait in Henrik's.
  await press('Cancel');
  expect(await field().inputValue()).toBe('');
  await leave();
  await open('Henrik Claasen');
  await expectSoon(() => field().inputValue(), 'Kommst du um zehn?');
  await field().press('Enter');
  await shown('Kommst du um zehn?').waitFor();
  // Pairs the last text in the sandbox with the number of copies on the page. A count of 2 would
  // mean that the pending message and the stored one are both drawn.
  const getState = async () => [getLast(), await shown('Kommst du um zehn?').count()];
  expect(await atRest(getState)).toEqual(['Kommst du um zehn?', 1]);

  // This draft is typed before the edit, because editing uses the same text field. It has to come
  // back when the chat is opened again and after the change is saved.
  await field().fill('Ein Entwurf');
  // The long press finds the message by its old text both times, since the page shows the changed
  // text only after Save.
  const edit = async () => {
    await shown('Kommst du um zehn?').last().click({ delay: 700 });
    await press('Edit message');
    return atRest(() => field().inputValue());
  };
  expect(await edit()).toBe('Kommst du um zehn?');
  await page.keyboard.type(' Oder um elf?');
  // The changed text is kept until the message is edited again.
  await leave();
  await open('Henrik Claasen');
  expect(await field().inputValue()).toBe('Ein Entwurf');
  expect(await edit()).toBe('Kommst du um zehn? Oder um elf?');
  await press('Save');
  await page.getByText('Kommst du um zehn? Oder um elf? (Edited)').waitFor();
  await expectSoon(getLast, 'Kommst du um zehn? Oder um elf?');
  await expectSoon(() => field().inputValue(), 'Ein Entwurf');

  await shown('Kommst du um zehn? Oder um elf? (Edited)').last().click({ delay: 700 });
  await press('Delete message');
  await page.getByText('Oder um elf?').waitFor({ state: 'detached' });
  // Looks just for a word of the edited text, so it holds whether the message is taken out of the
  // list or stays there with another text.
  await expectSoon(() => getLast()?.includes('elf'), false);
});

test('replies show in their thread, and the chat only counts them', async () => {
  const { id, items } = findChat('Alle bei Tannhof');
  const parent = items.find(({ text }) => text.startsWith('Wer hat den roten Zollstock')) ?? { id: '', text: '' };
  await open('Alle bei Tannhof');
  await shown(parent.text).click();
  await shown('2 Answers').waitFor();
  await write('Ich bringe ihn mit');
  await shown('3 Answers').waitFor();
  sandbox.control.colleagueWrites({ chatId: id, threadId: parent.id, text: 'Danke, Jana!' });
  await shown('Danke, Jana!').waitFor();
  expect(items.filter(({ parentId }) => parentId === parent.id).map(({ text }) => text)).toContain(
    'Ich bringe ihn mit',
  );
  await leave();
  // The two answers of the demo data, the one written here and the colleague's make 4.
  await shown('4 Answers').last().waitFor();
  expect(await shown('Ich bringe ihn mit').count()).toBe(0);
  expect(stage.errors).toEqual([]);
});

test('of hundreds of people in a group, or of those who have reacted, only the visible ones are drawn', async () => {
  const { members, chats } = getWorkspace();
  const { id, items } = findChat('Alle bei Tannhof');
  const [colleague] = members.values();
  if (!colleague) throw new Error('The workspace has no members');
  // The copies of one member differ in their ids but share the first name Aaron, by which the
  // drawn ones are counted. The same 400 ids serve as group members and as people who reacted.
  const ids = Array.from({ length: 400 }, (_, index) => `colleague-${index}`);
  for (const one of ids) members.set(one, { ...colleague, id: one, globalId: `global-${one}`, firstName: 'Aaron' });
  chats.get(id)?.memberIds.push(...ids);
  const reactions = ids.map((memberId) => ({ emojiUnicode: '🎉', memberId }));
  // Replies have a parent and show in their thread, so the newest message without one gets the
  // reactions. It is near the end of the chat, where its reactions can be pressed.
  items.findLast((item) => item.parentId === null)?.reactions.push(...reactions);
  // `count` includes elements outside the visible area, so rows that are drawn but scrolled out of
  // sight would show up here.
  const countDrawn = () => page.getByText(/^Aaron/).count();

  await open('Alle bei Tannhof');
  await press('Open menu');
  await press(/^Users/);
  await press('Add');
  await page
    .getByRole('button', { name: /^Remove Aaron/ })
    .first()
    .waitFor({ state: 'attached' });
  expect(await atRest(countDrawn)).toBeLessThan(100);

  // The menu, the list of users and the screen for adding some lie on top of each other. `press`
  // takes the last visible button, so the topmost is closed first.
  for (let sheet = 0; sheet < 3; sheet++) await press('Close');
  await page.getByRole('button', { name: '🎉 400' }).click({ delay: 700 });
  await shown('All (400)').waitFor();
  await page
    .getByText(/^Aaron/)
    .filter({ visible: true })
    .first()
    .waitFor();
  expect(await atRest(countDrawn)).toBeLessThan(100);
});
