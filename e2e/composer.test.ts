import type { SendMessageRequest } from '../src/model/message';
import { beginAtInbox, getWorkspace, page, stage, WORKSPACE } from './support/inbox';

const SEND = 'POST /v4/messages';

beginAtInbox();

/** Conversations that can be answered now, as the inbox lists them. */
function findConversations(channelType?: string) {
  const workspace = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  const getType = (channelId: string) => workspace?.channels.get(channelId)?.channelConfigurationType;
  const soon = new Date(Date.now() + 60_000).toISOString();
  return [...(workspace?.conversations.values() ?? [])]
    .filter(({ type, status, openUntil, closedForAnswers, channelId }) => {
      const isOpen = status === 'OPEN' && !closedForAnswers && (!openUntil || openUntil > soon);
      return isOpen && type !== 'MAIL' && (!channelType || getType(channelId) === channelType);
    })
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''))
    .map(({ id, contactId }) => {
      const { firstName, lastName } = workspace?.contacts.get(contactId) ?? {};
      return { id, name: `${firstName} ${lastName}` };
    });
}

type Row = ReturnType<typeof findConversations>[number];

const field = () => page.getByTestId('COMPOSER').getByRole('textbox');
const send = () => page.getByRole('button', { name: 'Send', exact: true });
const strip = () => page.getByTestId('COMPOSER').getByRole('button', { name: 'Remove' });
const posted = () =>
  stage.sandbox.control.received({ request: SEND }).flatMap(({ body }) => (body ? [body as SendMessageRequest] : []));
const texts = () => posted().map(({ payload }) => payload && 'payload' in payload && payload.payload);

/** Waits until so many messages have reached the platform; those that it was told to fail do not count. */
async function untilPosted(count: number) {
  for (let tries = 0; tries < 200 && posted().length < count; tries++) await page.waitForTimeout(50);
}

async function open(name: string) {
  await page.getByText(name, { exact: true }).click();
  await field().waitFor();
}
const leave = () => page.getByRole('button', { name: 'Back', exact: true }).click();

/** Drops a file on the conversation, as from a folder beside the browser. */
const drop = (name: string, size: number, type: string) =>
  page.evaluate(`{
    const dataTransfer = new DataTransfer();
    dataTransfer.items.add(new File([new Uint8Array(${size})], '${name}', { type: '${type}' }));
    document.body.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }));
  }`);

test('Enter sends once and keeps the focus; with Shift, and while a word is being composed, it does not', async () => {
  const [{ id, name }] = findConversations() as [Row];
  await open(name);
  expect(await send().isDisabled()).toBe(true);
  await field().pressSequentially('Guten Tag');
  await field().press('Shift+Enter');
  const session = await page.context().newCDPSession(page);
  await session.send('Input.imeSetComposition', { text: 'にほん', selectionStart: 3, selectionEnd: 3 });
  await session.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: 229 });
  await session.send('Input.insertText', { text: '日本' });

  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -2000);
  await Promise.all([field().press('Enter'), field().press('Enter'), send().click({ force: true })]);
  await page.keyboard.type('Und');
  expect(await field().inputValue()).toBe('Und');
  await page.waitForTimeout(1200);
  const shown = await page.getByText('Guten Tag\n日本').boundingBox();
  const composer = await page.getByTestId('COMPOSER').boundingBox();
  expect(Number(composer?.y) - Number(shown?.y)).toBeGreaterThan(0);
  expect(Number(composer?.y) - Number(shown?.y)).toBeLessThan(150);
  expect(posted().map(({ receiver }) => receiver)).toEqual([{ type: 'CONVERSATION', conversationId: id }]);
  expect(texts()).toEqual(['Guten Tag\n日本']);
  expect(stage.errors).toEqual([]);
});

test('what could not be sent is back before what was typed since, and the next try sends all of it', async () => {
  const [{ id, name }] = findConversations('WHATS_APP_CLOUD_DIRECT') as [Row];
  stage.sandbox.control.customerWrites({ conversationId: id, text: 'Und das Angebot?' });
  await open(name);
  const question = await page.getByText('Und das Angebot?').last().boundingBox();
  await page.mouse.move(Number(question?.x) + 5, Number(question?.y) + 5);
  await page.mouse.down();
  await page.getByRole('button', { name: 'Reply', exact: true }).waitFor();
  await page.mouse.up();
  await page.getByRole('button', { name: 'Reply', exact: true }).click();
  await page.getByRole('button', { name: 'Reply', exact: true }).waitFor({ state: 'hidden' });
  await drop('Angebot.pdf', 2000, 'application/pdf');
  await drop('Skizze.png', 100, 'image/png');
  await drop('Film.mp4', 50_000_001, 'video/mp4');
  await page.getByText('The attachment is too big.').waitFor();
  await strip().nth(1).click();
  expect(await strip().count()).toBe(1);
  // Whoever has chosen what to answer can write at once.
  await page.keyboard.type('Hier ist es');

  stage.sandbox.control.fault({ request: SEND, status: 503, delay: 700 });
  await send().click();
  await page.getByText('Hier ist es').waitFor();
  expect(await strip().count()).toBe(0);
  await page.keyboard.type('Bis morgen');
  await page.getByText('Message was not sent.').waitFor();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  expect(await field().inputValue()).toBe('Hier ist es\nBis morgen');
  expect(await strip().count()).toBe(1);

  stage.sandbox.control.expireTokens();
  await send().click();
  await untilPosted(1);
  expect(posted().at(-1)?.payload).toMatchObject({
    payload: 'Hier ist es\nBis morgen',
    fileIds: [expect.any(String)],
    replyTo: expect.stringMatching(/./),
  });
  expect(await field().inputValue()).toBe('');
});

test('offline, text and files stay where they were written', async () => {
  const [{ name }] = findConversations() as [Row];
  await open(name);
  await field().fill('Ich melde mich');
  await page.context().setOffline(true);
  await drop('Skizze.png', 100, 'image/png');
  await strip().waitFor();
  await send().click();
  await page.getByText('Message was not sent.').waitFor();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  expect(await field().inputValue()).toBe('Ich melde mich');
  await page.context().setOffline(false);
  await field().press('Enter');
  await untilPosted(1);
  expect(posted()[0]?.payload).toMatchObject({ payload: 'Ich melde mich', fileIds: [expect.any(String)] });
});

test('however late the answers are, each text stays with its customer, and a reload keeps it', async () => {
  const [first, second] = findConversations() as [Row, Row];
  stage.sandbox.control.fault({ request: SEND, delay: 1500, times: 2 });
  stage.sandbox.control.fault({ request: 'GET *', delay: 700, times: 30 });
  for (const { name } of [first, second]) {
    await open(name);
    await field().fill(`An ${name}`);
    await field().press('Enter');
    await page.keyboard.type(`Später an ${name}`);
    await leave();
  }
  await open(first.name);
  expect(await field().inputValue()).toBe(`Später an ${first.name}`);
  await untilPosted(2);
  expect(
    posted().map(({ receiver, payload }) => [receiver, payload && 'payload' in payload && payload.payload]),
  ).toEqual([first, second].map(({ id, name }) => [{ type: 'CONVERSATION', conversationId: id }, `An ${name}`]));
  await page.reload();
  await field().waitFor();
  expect(await field().inputValue()).toBe(`Später an ${first.name}`);
  expect(stage.errors).toEqual([]);
});

test('the app closed in the middle of sending: the text is back, or with the customer once', async () => {
  const [{ id, name }] = findConversations() as [Row];
  const getStored = () =>
    getWorkspace()
      .timelines.get(id)
      ?.filter((entry) => 'payload' in entry && entry.payload === 'Ihr Sofa ist da') ?? [];
  await open(name);
  await field().fill('Ihr Sofa ist da');
  for (const isThere of [false, true]) {
    stage.sandbox.control.fault({ request: SEND, hold: true, after: isThere });
    await field().press('Enter');
    await page.getByText('Ihr Sofa ist da').first().waitFor();
    const isMet = () =>
      isThere ? getStored().length > 0 : stage.sandbox.control.received({ request: SEND }).length > 0;
    for (let tries = 0; tries < 100 && !isMet(); tries++) await page.waitForTimeout(50);
    await page.reload();
    if (!isThere) {
      await page.getByText('Message was not sent.').waitFor();
      await page.getByRole('button', { name: 'Try again' }).click();
      expect(await field().inputValue()).toBe('Ihr Sofa ist da');
    }
  }
  await page.getByText('Ihr Sofa ist da').first().waitFor();
  await page.waitForTimeout(4000);
  expect([await field().inputValue(), getStored().length]).toEqual(['', 1]);
  expect(await page.getByText('Ihr Sofa ist da').count()).toBe(1);
});

test('a note goes on undisturbed when the customer writes, and an old text stays where it is', async () => {
  const [{ id, name }] = findConversations('WHATS_APP_CLOUD_DIRECT') as [Row];
  await open(name);
  await field().fill('Alter Text');
  const record = getWorkspace().conversations.get(id);
  Object.assign(record ?? {}, { openUntil: new Date(Date.now() - 1000).toISOString() });
  // By a link: what kind of conversation it is has yet to be found out, and until then nothing can be typed in vain.
  stage.sandbox.control.fault({ request: `GET /v2/conversations/${id}`, delay: 700 });
  await page.reload();
  await page.getByTestId('COMPOSER').getByText('Alter Text').waitFor();
  expect(await field().count()).toBe(0);

  await page.getByRole('button', { name: 'Note', exact: true }).click();
  await page.keyboard.type('Bitte anrufen');
  await page.keyboard.press('ArrowLeft');
  stage.sandbox.control.customerWrites({ conversationId: id, text: 'Wann kommt das Sofa?' });
  await page.getByText('Wann kommt das Sofa?').last().waitFor();
  await page.waitForTimeout(300);
  await page.keyboard.type('X');
  expect(await field().inputValue()).toBe('Bitte anrufeXn');
  await page.keyboard.press('Enter');
  await page.getByText('Bitte anrufeXn').waitFor();
  await page.getByRole('button', { name: 'Chat', exact: true }).click();
  expect(await field().inputValue()).toBe('Alter Text');
  expect(posted()).toEqual([]);
});

/** What some versions of Chromium do: a text that is written into a field out of focus leaves the caret before it. */
const leaveCaretAtStart = `{
  const { get, set } = Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value');
  const write = function (text) {
    set.call(this, text);
    if (document.activeElement !== this) this.setSelectionRange(0, 0);
  };
  Object.defineProperty(HTMLTextAreaElement.prototype, 'value', { get, set: write, configurable: true });
}`;

test('a blank greets, and a slash writes what is known of the customer, without touching anything else', async () => {
  const [{ id, name }] = findConversations() as [Row];
  const workspace = [...stage.sandbox.control.world.workspaces.values()].find((one) => one.name === WORKSPACE);
  const contact = workspace?.contacts.get(workspace.conversations.get(id)?.contactId ?? '');
  const commands = page.getByTestId('SUGGESTIONS');
  await page.evaluate(leaveCaretAtStart);
  await open(name);
  await field().press('Space');
  expect(await field().inputValue()).toBe(`Hi ${contact?.firstName}, `);
  await page.keyboard.type('see shop.example/docs/a, Mr. /Nach');
  await commands.getByText('Nachname').waitFor();
  await page.keyboard.press('Enter');
  expect(await field().inputValue()).toBe(
    `Hi ${contact?.firstName}, see shop.example/docs/a, Mr. ${contact?.lastName} `,
  );

  await page.getByRole('button', { name: 'More actions' }).last().click();
  await page.getByRole('button', { name: 'Quick commands' }).click();
  await commands.getByText('Vorname').click();
  await page.keyboard.type('!');
  expect(await field().inputValue()).toMatch(new RegExp(`${contact?.lastName} ${contact?.firstName} !$`));
  expect(posted()).toEqual([]);
  expect(stage.errors).toEqual([]);
});

/** Tells React that its developer tools listen, and notes what each change has drawn anew outside the composer. */
const watchDrawing = `{
  const DREW = 1;
  const findElement = (fiber) => {
    if (fiber?.stateNode instanceof Element) return fiber.stateNode;
    for (let part = fiber?.child; part; part = part.sibling) {
      const element = findElement(part);
      if (element) return element;
    }
  };
  const visit = (fiber) => {
    for (let part = fiber; part; part = part.sibling) {
      const before = part.alternate;
      if (typeof part.type !== 'string' && part.type && part.flags & DREW && before !== null) {
        const element = findElement(part);
        if (!element?.closest('[data-testid=COMPOSER]')) drawn.push((element?.outerHTML ?? String(part.type)).slice(0, 200));
      }
      if (part.child !== before?.child) visit(part.child);
    }
  };
  globalThis.drawn = [];
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => visit(root.current.child),
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
  };
}`;

test('a key press draws nothing anew but the composer', async () => {
  const [{ name }] = findConversations() as [Row];
  await page.addInitScript(watchDrawing);
  await page.reload();
  await open(name);
  await field().press('a');
  await page.waitForTimeout(1000);
  expect(await page.evaluate('drawn.splice(0).length')).toBeGreaterThan(0);
  await field().press('b');
  await page.waitForTimeout(300);
  expect(await page.evaluate('drawn')).toEqual([]);
  expect(await field().inputValue()).toBe('ab');
});
