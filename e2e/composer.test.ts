/*
 * Drives the composer in a real page while the sandbox answers the app's requests, and compares
 * the text field with what the sandbox received. A test opens a chat, writes or drops files, and
 * often sets a fault that delays, refuses or holds an answer. The fault has to be set before the
 * step that causes the request. Much text is typed through page.keyboard instead of the field, so
 * it arrives only if the app has kept the focus there. Some tests also expect stage.errors to be
 * empty at the end.
 */
import { getEntries } from '../sandbox/data/messages';
import type { SendMessageRequest } from '../src/model/message';
import { atRest } from './support/atRest';
import { dropFile } from './support/dropFile';
import { expectSoon } from './support/expectSoon';
import {
  beginAtInbox,
  getCustomerName,
  getSentMessages,
  getWorkspace,
  listWritable,
  page,
  sandbox,
  stage,
} from './support/inbox';
import { button, field, leave, openChat, openNewestChat, pickedFiles, press, replyTo } from './support/screen';
import { scroll } from './support/scroll';
import { watchRedraws } from './support/watchRedraws';

const SEND = 'POST /v4/messages';

beginAtInbox();

/**
 * Looked up at each call, not while the module loads, when no test is running yet.
 */
const send = () => button('Send');
/**
 * Gives false for a message without a payload field, so that a message of another kind makes the
 * comparison fail instead of dropping out of it.
 */
const getText = ({ payload }: SendMessageRequest) => 'payload' in payload && payload.payload;

test('Enter sends once and keeps the focus, but not with Shift or while an input method composes a word', async () => {
  const id = await openNewestChat();
  expect(await send().isDisabled()).toBe(true);
  await field().pressSequentially('Guten Tag');
  // Has to add a line break and send nothing. The break is the one in the text 'Guten Tag\n日本'
  // expected below.
  await field().press('Shift+Enter');
  // The keyboard of Playwright types finished characters, so the composition goes through the
  // DevTools protocol. Three characters are open with the caret behind them, Enter is pressed
  // while they are open, and insertText then replaces them with 日本. If that Enter sent, the
  // sandbox would get a message too early.
  const session = await page.context().newCDPSession(page);
  await session.send('Input.imeSetComposition', { text: 'にほん', selectionStart: 3, selectionEnd: 3 });
  await session.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: 229 });
  await session.send('Input.insertText', { text: '日本' });

  // Moves the timeline away from its end. The position check further down then shows that sending
  // brings the own message into view.
  await scroll(page, -2000);
  // Three attempts at the same moment must give one message. The click is forced, because
  // Playwright would otherwise wait for a button that the first Enter may already have disabled.
  await Promise.all([field().press('Enter'), field().press('Enter'), send().click({ force: true })]);
  // Goes to whatever has the focus. The field holds exactly 'Und' if it was emptied by the sending
  // and kept the focus.
  await page.keyboard.type('Und');
  expect(await field().inputValue()).toBe('Und');
  const shown = await atRest(() => page.getByText('Guten Tag\n日本').boundingBox());
  const composer = await page.getByTestId('COMPOSER').boundingBox();
  // With the composer at 700 and the message at 620 the distance is 80, so the message is just
  // above the composer. If either is missing, Number(undefined) is NaN and both comparisons fail.
  expect(Number(composer?.y) - Number(shown?.y)).toBeGreaterThan(0);
  expect(Number(composer?.y) - Number(shown?.y)).toBeLessThan(150);
  expect(getSentMessages().map(({ receiver }) => receiver)).toEqual([{ type: 'CONVERSATION', conversationId: id }]);
  expect(getSentMessages().map(getText)).toEqual(['Guten Tag\n日本']);
  expect(stage.errors).toEqual([]);
});

test('an unsent message returns to the composer before newer text, and both are sent together', async () => {
  const conversationId = await openNewestChat();
  sandbox.control.customerWrites({ conversationId, text: 'Und das Angebot?' });
  await replyTo('Und das Angebot?');
  await dropFile(page, 'Angebot.pdf');
  await dropFile(page, 'Skizze.png');
  // Refused for its size, so two files are left. The click on the second one then removes it,
  // which leaves one.
  await dropFile(page, 'Film.mp4', 50_000_001);
  await page.getByText('The attachment is too big.').waitFor();
  await pickedFiles().nth(1).click();
  expect(await pickedFiles().count()).toBe(1);
  // Choosing the message to reply to has moved the focus to the text field.
  await page.keyboard.type('Hier ist es');

  // The delay leaves time to type the next text before the refusal arrives. The fault hits one
  // request, so the second send goes through.
  sandbox.control.fault({ request: SEND, status: 503, delay: 700 });
  await send().click();
  // The message is in the timeline and its file has left the composer before the server has
  // answered.
  await page.getByText('Hier ist es').waitFor();
  expect(await pickedFiles().count()).toBe(0);
  await page.keyboard.type('Bis morgen');
  await page.getByText('Message was not sent.').waitFor();
  await press('Ok');
  // The returned text comes first, then a line break, then what was typed meanwhile. The file is
  // back too.
  expect(await field().inputValue()).toBe('Hier ist es\nBis morgen');
  expect(await pickedFiles().count()).toBe(1);

  // The second send starts with expired tokens, and the message must still arrive without another
  // press.
  sandbox.control.expireTokens();
  await send().click();
  await expectSoon(() => getSentMessages().length, 1);
  // toMatchObject compares arrays by length too, so exactly one file must be attached. The pattern
  // for replyTo accepts any string that is not empty, which shows that the quote has survived the
  // failed attempt.
  expect(getSentMessages().at(-1)?.payload).toMatchObject({
    payload: 'Hier ist es\nBis morgen',
    fileIds: [expect.any(String)],
    replyTo: expect.stringMatching(/./),
  });
  expect(await field().inputValue()).toBe('');
});

test('offline the composer keeps its text and files', async () => {
  await openNewestChat();
  await field().fill('Ich melde mich');
  await page.context().setOffline(true);
  // Dropped without a connection, the file must still appear as picked. It gets its id after the
  // connection is back, as the last check shows.
  await dropFile(page, 'Skizze.png');
  await pickedFiles().waitFor();
  await send().click();
  await page.getByText('Message was not sent.').waitFor();
  await press('Ok');
  expect(await field().inputValue()).toBe('Ich melde mich');
  await page.context().setOffline(false);
  await field().press('Enter');
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()[0]?.payload).toMatchObject({ payload: 'Ich melde mich', fileIds: [expect.any(String)] });
});

test('with slow answers each text still reaches its own customer, and unsent text outlives a reload', async () => {
  const [first, second] = listWritable().map(({ id, contactId }) => ({ id, name: getCustomerName(contactId) }));
  if (!first || !second) throw new Error('There are too few chats');
  // Both sends are answered after 1500 ms, when the test has normally left the chat. An answer
  // must therefore not touch the composer of the chat that is open by then.
  sandbox.control.fault({ request: SEND, delay: 1500, times: 2 });
  sandbox.control.fault({ request: 'GET *', delay: 700, times: 30 });
  for (const { name } of [first, second]) {
    await openChat(name);
    await field().fill(`An ${name}`);
    await field().press('Enter');
    // Typed while the first text is still being sent, so each chat has one text on its way and one
    // unsent.
    await page.keyboard.type(`Später an ${name}`);
    await leave();
  }
  await openChat(first.name);
  expect(await field().inputValue()).toBe(`Später an ${first.name}`);
  await expectSoon(() => getSentMessages().length, 2);
  // Compares receiver and text as pairs, in the order of sending. A text sent to the wrong
  // customer fails here even if both texts arrived.
  expect(getSentMessages().map((message) => [message.receiver, getText(message)])).toEqual(
    [first, second].map(({ id, name }) => [{ type: 'CONVERSATION', conversationId: id }, `An ${name}`]),
  );
  await page.reload();
  await field().waitFor();
  expect(await field().inputValue()).toBe(`Später an ${first.name}`);
  expect(stage.errors).toEqual([]);
});

test('if the app ends while it sends, the message either returns to the composer or was sent once', async () => {
  const id = await openNewestChat();
  // Reads the stored entries from the workspace, not from the screen, so a message stored twice is
  // counted twice.
  const getStored = () =>
    getEntries(getWorkspace(), id).filter((entry) => 'payload' in entry && entry.payload === 'Ihr Sofa ist da');
  await field().fill('Ihr Sofa ist da');
  // The order matters. In the first pass the request is held before the message is stored, and the
  // text returns to the composer. The second pass sends that returned text, which is why the field
  // is filled only once, and is held after storing.
  for (const hasArrived of [false, true]) {
    sandbox.control.fault({ request: SEND, hold: true, after: hasArrived });
    await field().press('Enter');
    await page.getByText('Ihr Sofa ist da').first().waitFor();
    // Before storing, the received request is the only sign of arrival. After storing, the entry
    // itself is. Reloading earlier would test a request that never got out.
    const isReceived = () => (hasArrived ? getStored().length > 0 : sandbox.control.received(SEND).length > 0);
    await expectSoon(isReceived, true);
    await page.reload();
    if (!hasArrived) {
      await page.getByText('Message was not sent.').waitFor();
      await press('Try again');
      expect(await field().inputValue()).toBe('Ihr Sofa ist da');
    }
  }
  await page.getByText('Ihr Sofa ist da').first().waitFor();
  // The long wait leaves time for a repeated send after the reload. The field must stay empty and
  // the number of stored messages must stay 1.
  expect(await atRest(async () => [await field().inputValue(), getStored().length], 4000)).toEqual(['', 1]);
  expect(await page.getByText('Ihr Sofa ist da').count()).toBe(1);
});

test('a customer’s message does not disturb the writing of a note, and an older message text is kept', async () => {
  const id = await openNewestChat();
  await field().fill('Alter Text');
  const record = getWorkspace().conversations.get(id);
  // Closes the time window one second ago, so the app may no longer offer a field for free text.
  Object.assign(record ?? {}, { openUntil: new Date(Date.now() - 1000).toISOString() });
  // Opened by its address, the conversation has to load first. Until then the app does not know whether any text can be
  // sent, so there must be no text field.
  sandbox.control.fault({ request: `GET /v2/conversations/${id}`, delay: 700 });
  await page.reload();
  await page.getByTestId('COMPOSER').getByText('Alter Text').waitFor();
  expect(await field().count()).toBe(0);
  await dropFile(page, 'Skizze.png');
  await page.getByText('The time window to message the contact without a template has expired.').waitFor();

  await press('Note');
  await page.keyboard.type('Bitte anrufen');
  // Puts the caret before the last letter. X then gives 'Bitte anrufeXn'. If the customer's
  // message had reset the caret to the end, it would be 'Bitte anrufenX'.
  await page.keyboard.press('ArrowLeft');
  sandbox.control.customerWrites({ conversationId: id, text: 'Wann kommt das Sofa?' });
  await atRest(() => page.getByText('Wann kommt das Sofa?').last().boundingBox());
  await page.keyboard.type('X');
  expect(await field().inputValue()).toBe('Bitte anrufeXn');
  await page.keyboard.press('Enter');
  await page.getByText('Bitte anrufeXn').waitFor();
  await press('Chat');
  // The chat has a text field again, which it lacked before the customer wrote, and the old text
  // is in it and not the note.
  expect(await field().inputValue()).toBe('Alter Text');
  expect(getSentMessages()).toEqual([]);
});

/** Some versions of Chromium put the caret before a text that is set while the field has no focus. So does this. */
const leaveCaretAtStart = `{
  const { get, set } = Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value');
  const write = function (text) {
    set.call(this, text);
    if (document.activeElement !== this) this.setSelectionRange(0, 0);
  };
  Object.defineProperty(HTMLTextAreaElement.prototype, 'value', { get, set: write, configurable: true });
}`;

test('a space in the empty field writes a greeting, and a slash inserts data of the customer', async () => {
  const { contacts, conversations } = getWorkspace();
  const commands = page.getByTestId('SUGGESTIONS');
  // Has to run before the app writes into the field, so that the greeting already passes through
  // the changed setter.
  await page.evaluate(leaveCaretAtStart);
  const id = await openNewestChat();
  const contact = contacts.get(conversations.get(id)?.contactId ?? '');
  await field().press('Space');
  expect(await field().inputValue()).toBe(`Hi ${contact?.firstName}, `);
  // The slashes inside the address must stay plain text, while the one after a space opens the
  // suggestions. Enter then picks the suggestion and does not send: with the last name Roth, 'Mr.
  // /Nach' becomes 'Mr. Roth '.
  await page.keyboard.type('see shop.example/docs/a, Mr. /Nach');
  await commands.getByText('Nachname').waitFor();
  await page.keyboard.press('Enter');
  expect(await field().inputValue()).toBe(
    `Hi ${contact?.firstName}, see shop.example/docs/a, Mr. ${contact?.lastName} `,
  );

  await press('More actions');
  await press('Quick commands');
  await commands.getByText('Vorname').click();
  // Lands behind the inserted name and its space only if the click on the suggestion gave the
  // focus back to the field.
  await page.keyboard.type('!');
  expect(await field().inputValue()).toMatch(new RegExp(`${contact?.lastName} ${contact?.firstName} !$`));
  expect(getSentMessages()).toEqual([]);
  expect(stage.errors).toEqual([]);
});

test('a key press renders only the composer again', async () => {
  // An init script runs at the start of the next page load, so the reload is needed before
  // anything is recorded.
  await page.addInitScript(watchRedraws, '[data-testid=COMPOSER]');
  await page.reload();
  await openNewestChat();
  await field().press('a');
  const getRedrawn = () => page.evaluate<string[]>('redrawn');
  // Proves that the recorder works. Without this, an empty list at the end would say nothing.
  expect((await atRest(getRedrawn)).length).toBeGreaterThan(0);
  // Empties the same array in place, because the recorder may hold a reference to it.
  await page.evaluate('redrawn.length = 0');
  await field().press('b');
  expect(await atRest(getRedrawn)).toEqual([]);
  expect(await field().inputValue()).toBe('ab');
});
