/*
 * Checks the timeline of a conversation: where it opens, what moves when messages load or arrive,
 * and how it recovers from late or failed answers. findChats reads the expected texts from the
 * sandbox's workspace, and the tests look for these texts on the screen or measure their position.
 * The sandbox plays customers and colleagues through its control, and faults are matched by the
 * timeline request of a chat. Positions are read through atRest where the page may still be
 * moving.
 */
import { getEntries } from '../sandbox/data/messages';
import { atRest } from './support/atRest';
import { comeBack } from './support/comeBack';
import { expectSoon } from './support/expectSoon';
import { findInView } from './support/findInView';
import { getTextsInView } from './support/getTextsInView';
import {
  beginAtInbox,
  getCustomerName,
  getWorkspace,
  listOpen,
  listWritable,
  page,
  sandbox,
  stage,
} from './support/inbox';
import { button, field, getTop, isInView, leave, openChat, openNewestChat, replyTo, shown } from './support/screen';
import { loadOlderPages, scroll } from './support/scroll';
import { OLD_TEXT, writeOldMessage } from './support/writeOldMessage';

beginAtInbox();

/** The open chats, newest first, with all texts of their messages, also newest first. A reply repeats an older text. */
const findChats = () =>
  listOpen()
    .filter(({ type }) => type !== 'MAIL')
    .map(({ id, contactId }) => {
      // Reversed, so that index 0 is the newest entry. Later tests rely on this order when they
      // slice the texts.
      const entries = getEntries(getWorkspace(), id).toReversed();
      const texts = entries.flatMap((entry) => {
        // Entries of other kinds add no text.
        if (entry.timelineType !== 'MESSAGE') return [];
        // The quoted text follows the reply that repeats it, so one entry gives two texts at the
        // most.
        const quoted = 'repliedToMessage' in entry ? entry.repliedToMessage?.payload : undefined;
        return quoted ? [entry.payload, quoted] : [entry.payload];
      });
      return { id, name: getCustomerName(contactId), texts, timeline: `GET /v9/conversations/${id}/timeline` };
    });

/** Waits for the date above the newest messages. Just after midnight they are all from yesterday. */
const untilNewestShown = () =>
  page
    .getByText(/^(Today|Yesterday)$/)
    .filter({ visible: true })
    .first()
    .waitFor();

/**
 * With equal lengths the earlier one stays, which is the newer chat. Without any open chat, reduce
 * throws.
 */
const findLongest = () => findChats().reduce((a, b) => (b.texts.length > a.texts.length ? b : a));

test('a long conversation opens at its end, and the visible messages stay in place while others load or arrive', async () => {
  const long = findLongest();
  await openChat(long.name);
  await untilNewestShown();

  await loadOlderPages(4, long.timeline, () => findInView(long.texts));

  // Chosen after the loading, because the text must be in view now for its position to be
  // compared.
  const read = await findInView(long.texts);
  const top = await getTop(read);
  sandbox.control.customerWrites({ conversationId: long.id, text: 'Ist der Tisch schon da?' });
  await comeBack(page);
  const unread = page.getByText('1 unread message');
  await unread.waitFor();
  // Allows for rounding: a text at 300 may end up between 298 and 302. A jump by the height of a
  // message would fail.
  expect(Math.abs((await getTop(read)) - top)).toBeLessThanOrEqual(2);
  // The new message is only counted while the user reads older ones. The click leads to it and
  // must clear the counter.
  await unread.click();
  await unread.waitFor({ state: 'detached' });
  expect(await atRest(() => isInView('Ist der Tisch schon da?'))).toBe(true);
  expect(stage.errors).toEqual([]);
});

test('after a click into a chat that was just opened, the keys scroll it', async () => {
  const { name, texts } = findLongest();
  await openChat(name);
  await untilNewestShown();
  const text = await findInView(texts);
  const top = await atRest(() => getTop(text));
  // Beside the messages, where nothing takes the focus.
  await page.mouse.click(10, 400);
  // Scrolls by 40 pixels.
  await page.keyboard.press('ArrowUp');
  // Scrolling up moves the text down, so its top grows. From 200 it should reach about 240, and
  // the limit of 220 leaves room for rounding.
  expect(await atRest(() => getTop(text))).toBeGreaterThan(top + 20);
});

test('messages do not move under a finger when another one arrives', async () => {
  const conversationId = await openNewestChat();
  sandbox.control.customerWrites({ conversationId, text: 'Hier ist der Link' });
  const message = shown('Hier ist der Link').last();
  await message.waitFor();
  const place = await atRest(() => message.boundingBox());
  // Beside the message, where a long touch opens no menu.
  await page.mouse.move(370, place?.y ?? 0);
  // The button stays down while the next message arrives, so the place must not change by even a
  // pixel. After the release the timeline may move and has to show the new message.
  await page.mouse.down();
  sandbox.control.customerWrites({ conversationId, text: 'Und noch eine Frage' });
  expect(await atRest(() => message.boundingBox())).toEqual(place);
  await page.mouse.up();
  await expectSoon(() => isInView('Und noch eine Frage'), true);
});

test('a late answer does not appear in another conversation, and an interrupted load is repeated', async () => {
  // The newest text is not enough, because the inbox shows it too.
  const [late, quick] = findChats().flatMap(({ texts, ...chat }) => {
    const text = texts[1] ?? '';
    // Takes a text of at least six characters on a single line that occurs once in its chat, so
    // that finding it on the screen is not ambiguous.
    return /^.{6,}$/.test(text) && texts.filter((one) => one === text).length === 1 ? [{ ...chat, text }] : [];
  });
  if (!late || !quick) throw new Error('There are too few chats with a text of their own');
  sandbox.control.fault({ request: late.timeline, delay: 1500 });

  await openChat(late.name);
  await leave();
  await openChat(quick.name);
  await shown(quick.text).waitFor();
  // The late answer comes after 1500 ms. Watching for 1800 ms covers that moment, when the text
  // could wrongly appear in the open chat.
  expect(await atRest(() => shown(late.text).count(), 1800)).toBe(0);
  expect(await shown(quick.name).count()).toBe(1);

  // The first load of this chat was cut off by leaving it. Opening it again must load it and not
  // show an empty timeline.
  await leave();
  await openChat(late.name);
  await shown(late.text).waitFor();
});

test('failed loads of the newest and of older entries are shown and can be repeated', async () => {
  const long = findLongest();
  const { timeline, texts } = long;
  const retry = page.getByRole('button', { name: 'Try again' });
  // Hits the first load alone, so the press on the retry button succeeds.
  sandbox.control.fault({ request: timeline, status: 500 });
  await openChat(long.name);
  await retry.click();
  await untilNewestShown();

  // Many failures, so that repeated attempts while scrolling up fail as well and the button has to
  // appear.
  sandbox.control.fault({ request: timeline, status: 500, times: 50 });
  for (let steps = 0; steps < 12; steps++) await scroll(page, -400);
  await retry.waitFor();
  // Has to come before the click, or the retry would run into the remaining faults.
  sandbox.control.clearFaults();
  await retry.click();
  await retry.waitFor({ state: 'detached' });
  // The first page has 20 entries, and each has two texts at the most.
  const older = texts.slice(40).filter((text) => !texts.slice(0, 40).includes(text));
  const isOlderInView = async () => {
    // Scrolls a little further at each attempt, because older entries load only as the user nears
    // them.
    await scroll(page, -400);
    return (await getTextsInView(page)).some((text) => older.includes(text));
  };
  await expectSoon(isOlderInView, true);
});

test('a search result opens the timeline at an old message; there new ones are only counted until the user returns', async () => {
  const { conversationId } = writeOldMessage();
  await page.getByRole('textbox', { name: 'Search', exact: true }).fill(OLD_TEXT);
  await page.getByTestId('SEARCH_RESULT').filter({ hasText: OLD_TEXT }).click();
  await page.getByTestId('HIGHLIGHT').waitFor();
  await expectSoon(() => isInView(OLD_TEXT), true);

  const news = shown('Ist der Tisch schon da?');
  sandbox.control.customerWrites({ conversationId, text: 'Ist der Tisch schon da?' });
  const unread = page.getByText(/\d unread message/);
  await unread.waitFor();
  // The view is at an old part of the timeline, and the new message does not belong directly after
  // it. It is therefore counted but not added.
  expect(await news.count()).toBe(0);

  await unread.click();
  await news.waitFor();
  await untilNewestShown();
  await unread.waitFor({ state: 'detached' });
});

test('a press on a quote highlights the answered message, also the second time', async () => {
  const conversationId = await openNewestChat();
  sandbox.control.customerWrites({ conversationId, text: 'Und das Angebot?' });
  await replyTo('Und das Angebot?');
  await field().fill('Kommt heute.');
  await page.keyboard.press('Enter');
  const quote = page.getByRole('button').filter({ hasText: 'Und das Angebot?' }).filter({ visible: true }).last();
  // Looks at the opacity, because the mark may stay in the page after it has faded. Its mere
  // presence would prove nothing.
  const isHighlighted = () =>
    page
      .getByTestId('HIGHLIGHT')
      .evaluateAll((marks) => marks.some((mark) => Number(getComputedStyle(mark).opacity) > 0.1));
  // The wait for the fading separates the rounds. Without it the second round could pass on the
  // highlight of the first press.
  for (const _ of ['first', 'second']) {
    await quote.click();
    await expectSoon(isHighlighted, true);
    await expectSoon(isHighlighted, false);
  }
});

test('live changes show while an own message is being sent, and are still there after the conversation was left', async () => {
  const { control } = sandbox;
  const [newest] = listWritable();
  const conversationId = newest?.id ?? '';
  const customer = getCustomerName(newest?.contactId ?? '');
  const answer = shown('Ja, ab Montag.');
  /** The icon beside the answer, which tells whether it was delivered or read. */
  const getStatusIcon = () =>
    answer
      .locator('xpath=ancestor::*[.//*[name()="svg"]][1]')
      .locator('svg')
      .last()
      .evaluate((mark) => mark.outerHTML);
  await openChat(customer);

  // The answer to the own message takes 5000 ms, while the colleague's message and note are given
  // 2000 ms each. They must therefore show before the sending ends.
  control.fault({ request: 'POST /v4/messages', delay: 5000 });
  await field().fill('Ich frage im Lager.');
  await page.keyboard.press('Control+Enter');
  await shown('Ich frage im Lager.').waitFor();
  control.colleagueAnswers({ conversationId, text: 'Ja, ab Montag.' });
  // Kept for its noteId, by which the note is deleted later.
  const note = control.colleagueNotes({ conversationId, text: 'Habe geantwortet' });
  await answer.waitFor({ timeout: 2000 });
  await shown('Habe geantwortet').waitFor({ timeout: 2000 });

  await leave();
  await openChat(customer);
  await answer.waitFor();
  // Read after coming back, as the state to compare with once the customer has read the answer.
  const sent = await getStatusIcon();
  control.customerReads({ conversationId });
  control.colleagueDeletesNote({ conversationId, noteId: note.noteId });
  await shown('Habe geantwortet').waitFor({ state: 'detached', timeout: 2000 });
  const read = await getStatusIcon();
  expect(read).not.toBe(sent);

  await leave();
  await openChat(customer);
  await answer.waitFor();
  const getState = async () => [await getStatusIcon(), await shown('Habe geantwortet').count()];
  // Right after opening, an older stored state could still replace the current one. Watching for a
  // while shows that the icon stays at read and the deleted note stays away.
  expect(await atRest(getState, 1000)).toEqual([read, 0]);
  // The own message must not appear twice, once as being sent and once as stored.
  expect(await shown('Ich frage im Lager.').count()).toBe(1);
});

test('a conversation stays in place sideways, though the touch area of its last button reaches out of the screen', async () => {
  await openChat(findLongest().name);
  const getLeft = async () => (await page.getByTestId('COMPOSER').boundingBox())?.x;
  const left = await getLeft();
  const touchArea = button('Send').locator('div').first();
  // Scrolls whatever can be scrolled sideways around the button. If an ancestor gives way, the
  // left edge of the composer moves and the comparison fails.
  await touchArea.evaluate((area) => area.scrollIntoView({ inline: 'end' }));
  expect(await getLeft()).toBe(left);
});

test('a chat at its newest message offers no way there after the phone was turned and turned back', async () => {
  await openChat(getCustomerName(listOpen()[0]?.contactId ?? ''));
  const countButtons = () => button('Go to the newest message').count();
  // First the phone lies on its side, then it stands again. The button must be missing after both
  // turns, since a change of height alone can move a timeline away from its end.
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ] as const) {
    await page.setViewportSize({ width, height });
    expect(await atRest(countButtons, 800)).toBe(0);
  }
});
