import { atRest } from './support/atRest';
import { comeBack } from './support/comeBack';
import { getTextsInView } from './support/getTextsInView';
import { beginAtInbox, getCustomer, getWorkspace, listOpen, page, stage } from './support/inbox';
import { field, getTop, leave, openChat, shown } from './support/screen';
import { loadOlderPages, scroll } from './support/scroll';

const PAGE_SIZE = 20;

beginAtInbox();

/**
 * The open chats, newest first. `messages` are those whose text appears only once nearby, so that the tests can find
 * them on the screen by it; `index` counts from the newest entry.
 */
function findConversations() {
  const { timelines } = getWorkspace();
  return listOpen()
    .filter(({ type }) => type !== 'MAIL')
    .map(({ id, contactId }) => {
      const entries = [...(timelines.get(id) ?? [])].reverse();
      const texts = entries.map((entry) => (entry.timelineType === 'MESSAGE' ? entry.payload : ''));
      const quotes = entries.map((entry) => ('repliedToMessage' in entry && entry.repliedToMessage?.payload) || '');
      const messages = entries.flatMap((entry, index) => {
        const text = texts[index] ?? '';
        const near = [texts, quotes].flatMap((all) => all.slice(Math.max(0, index - 60), index + 60));
        const isOnly = text.length > 5 && !text.includes('\n') && near.filter((one) => one === text).length === 1;
        return isOnly && 'id' in entry ? [{ id: entry.id, text, index }] : [];
      });
      return { id, name: getCustomer(contactId), length: entries.length, messages };
    });
}

type Found = ReturnType<typeof findConversations>[number];
const findLongest = () => findConversations().reduce((a, b) => (b.length > a.length ? b : a));

const timelineOf = ({ id }: Found) => `GET /v9/conversations/${id}/timeline`;

/** A message that is completely visible. */
async function findInView({ messages }: Found) {
  const inView = await getTextsInView(page);
  const found = messages.find(({ text }) => inView.includes(text));
  if (!found) throw new Error('None of the messages is in view');
  return found;
}

test('a long conversation opens at its end, and the visible messages stay in place while others load or arrive', async () => {
  const long = findLongest();
  await openChat(long.name);
  await page.getByText('Today', { exact: true }).waitFor();

  const find = async () => (await findInView(long)).text;
  await loadOlderPages(4, timelineOf(long), find);

  const read = await find();
  const top = await getTop(read);
  stage.sandbox.control.customerWrites({ conversationId: long.id, text: 'Ist der Tisch schon da?' });
  await comeBack(page);
  const unread = page.getByText('1 unread message');
  await unread.waitFor();
  expect(Math.abs((await getTop(read)) - top)).toBeLessThanOrEqual(2);
  await unread.click();
  await unread.waitFor({ state: 'detached' });
  const composer = await page.getByTestId('COMPOSER').boundingBox();
  const news = await atRest(() => getTop('Ist der Tisch schon da?'));
  expect(news).toBeLessThan((composer?.y ?? 0) - 40);
  expect(stage.errors).toEqual([]);
});

test('a late answer does not appear in another conversation, and an interrupted load is repeated', async () => {
  const [late, quick] = findConversations().filter(({ messages }) => messages[0]?.index === 0) as [Found, Found];
  const [lateText, quickText] = [late, quick].map(({ messages }) => messages[0]?.text ?? '') as [string, string];
  stage.sandbox.control.fault({ request: timelineOf(late), delay: 1500 });

  await openChat(late.name);
  await leave();
  await openChat(quick.name);
  await shown(quickText).last().waitFor();
  expect(await atRest(() => shown(lateText).count(), 1800)).toBe(0);
  expect(await shown(quick.name).count()).toBe(1);

  await leave();
  await openChat(late.name);
  await shown(lateText).last().waitFor();
});

test('failed loads of the newest and of older entries are shown and can be repeated', async () => {
  const long = findLongest();
  const timeline = timelineOf(long);
  const retry = page.getByRole('button', { name: 'Try again' });
  stage.sandbox.control.fault({ request: timeline, status: 500 });
  await openChat(long.name);
  await retry.click();
  await page.getByText('Today', { exact: true }).waitFor();

  stage.sandbox.control.fault({ request: timeline, status: 500, times: 50 });
  for (let steps = 0; steps < 12; steps++) await scroll(page, -400);
  await retry.waitFor();
  stage.sandbox.control.clearFaults();
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  for (let steps = 0; steps < 3; steps++) await scroll(page, -300);
  expect((await findInView(long)).index).toBeGreaterThanOrEqual(PAGE_SIZE);
});

test('a search result opens the timeline at an old message; there new ones are only counted until the user returns', async () => {
  const long = findLongest();
  const found = long.messages.find(
    ({ index, text }, _, all) =>
      index > 200 && text.length > 25 && text.length < 60 && all.filter((one) => one.text === text).length === 1,
  ) as Found['messages'][0];
  await page.getByRole('textbox', { name: 'Search', exact: true }).fill(found.text);
  await page.getByTestId('SEARCH_RESULT').filter({ hasText: found.text }).first().click();
  await page.getByTestId('HIGHLIGHT').waitFor();
  // Look for the highlight and not for the text, which other messages can quote.
  const { y = 0, height = 0 } = (await atRest(() => page.getByTestId('HIGHLIGHT').boundingBox())) ?? {};
  expect(y).toBeGreaterThan(60);
  expect(y + height).toBeLessThan((await page.getByTestId('COMPOSER').boundingBox())?.y ?? 0);

  const news = shown('Ist der Tisch schon da?');
  stage.sandbox.control.customerWrites({ conversationId: long.id, text: 'Ist der Tisch schon da?' });
  const unread = page.getByText(/\d unread message/);
  await unread.waitFor();
  expect(await news.count()).toBe(0);

  await unread.click();
  await news.waitFor();
  await page.getByText('Today', { exact: true }).waitFor();
  await unread.waitFor({ state: 'detached' });
});

test('live changes show while an own message is being sent, and are still there after the conversation was left', async () => {
  const { control } = stage.sandbox;
  const chat = findConversations().find(({ messages }) => messages[0]?.index === 0) as Found;
  const { id: conversationId } = chat;
  const answer = shown('Ja, ab Montag.');
  const getMark = () =>
    answer
      .locator('xpath=ancestor::*[.//*[name()="svg"]][1]')
      .locator('svg')
      .last()
      .evaluate((mark) => mark.outerHTML);
  await openChat(chat.name);

  control.fault({ request: 'POST /v4/messages', delay: 5000 });
  await field().fill('Ich frage im Lager.');
  await page.keyboard.press('Control+Enter');
  await shown('Ich frage im Lager.').waitFor();
  control.colleagueAnswers({ conversationId, text: 'Ja, ab Montag.' });
  const note = control.colleagueNotes({ conversationId, text: 'Habe geantwortet' });
  await answer.waitFor({ timeout: 2000 });
  await shown('Habe geantwortet').waitFor({ timeout: 2000 });

  await leave();
  await openChat(chat.name);
  await answer.waitFor();
  const sent = await getMark();
  control.customerReads({ conversationId });
  control.colleagueDeletesNote({ conversationId, noteId: note.noteId });
  await shown('Habe geantwortet').waitFor({ state: 'detached', timeout: 2000 });
  const read = await getMark();
  expect(read).not.toBe(sent);

  await leave();
  await openChat(chat.name);
  await answer.waitFor();
  const getState = async () => [await getMark(), await shown('Habe geantwortet').count()];
  expect(await atRest(getState, 1000)).toEqual([read, 0]);
  expect(await shown('Ich frage im Lager.').count()).toBe(1);
});
