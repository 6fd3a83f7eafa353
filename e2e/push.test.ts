import { beginAtInbox, page, stage, WORKSPACE } from './support/inbox';

beginAtInbox();
beforeEach(async () => {
  // By then the app has told the push service who is here.
  await page.waitForFunction(() =>
    (globalThis as unknown as { corvalineCalls: { operation: string; args: string[] }[] }).corvalineCalls.some(
      ({ operation, args }) => operation === 'setExternalUserId' && args[0],
    ),
  );
});

type Data = Record<string, string | undefined>;
type Service = { corvalinePush: Record<'arrive' | 'open', (notification: { additionalData: Data }) => boolean> };

const tell = (what: 'arrive' | 'open', additionalData: Data) =>
  page.evaluate(
    // Compiled for tests, taking the argument apart would need helpers that the page does not have.
    (call) => Boolean((globalThis as unknown as Service).corvalinePush[call.what](call.notification)),
    { what, notification: { additionalData } },
  );

function getWorkspace(isHome: boolean) {
  const { workspaces } = stage.sandbox.control.world;
  const found = [...workspaces.values()].find(
    ({ name, members }) => (name === WORKSPACE) === isHome && [...members.values()].some(isJana),
  );
  if (!found) throw new Error('There is no such workspace');
  return found;
}
const isJana = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  firstName === 'Jana' && lastName === 'Petersen';

test('a notification opens its conversation, in another workspace too; what is being read makes no noise', async () => {
  const { id: workspaceId, conversations, contacts } = getWorkspace(false);
  const [conversation] = [...conversations.values()].filter(({ status, type }) => status === 'OPEN' && type !== 'MAIL');
  const conversationId = conversation?.id ?? '';
  const { firstName, lastName } = contacts.get(conversation?.contactId ?? '') ?? {};
  const message = { notificationType: 'NEW_MESSAGE', conversationId, workspaceId };
  expect(await tell('arrive', message)).toBe(true);

  await tell('open', message);
  await page.getByTestId('CONVERSATION_SCREEN_HEADER_BACK_BUTTON').waitFor();
  await page.getByText(`${firstName} ${lastName}`, { exact: true }).filter({ visible: true }).first().waitFor();
  expect(await tell('arrive', message)).toBe(false);
  expect(await tell('arrive', { ...message, conversationId: 'another' })).toBe(true);
  await page.getByTestId('CONVERSATION_SCREEN_HEADER_BACK_BUTTON').click();
  await page.getByTestId('INBOX_TAB').waitFor();
});

test('a reply to a team message opens its thread, and its chat is where the way back leads', async () => {
  const { chats, chatItems, members } = getWorkspace(true);
  const me = [...members.values()].find(isJana)?.id ?? '';
  const reply = [...chatItems.values()].flat().findLast(({ parentId, chatId }) => {
    const chat = chats.get(chatId);
    return parentId !== null && chat?.type === 'GROUP' && chat.memberIds.includes(me);
  });
  const chat = chats.get(reply?.chatId ?? '');
  const data = { chatId: chat?.id, threadId: reply?.parentId ?? '', chatType: chat?.type };
  await tell('open', { notificationType: 'TC_NEW_MESSAGE_THREAD', ...data });
  await page
    .getByText(reply?.text ?? '', { exact: true })
    .filter({ visible: true })
    .first()
    .waitFor();
  await page.getByText('Thread', { exact: true }).first().waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Thread', { exact: true }).first().waitFor({ state: 'detached' });
  await page
    .getByText(chat?.name ?? '', { exact: true })
    .filter({ visible: true })
    .first()
    .waitFor();
});

test('whoever misses notifications registers the phone anew, and is told when that fails', async () => {
  const countBindings = () =>
    page.evaluate(() => {
      const { corvalineCalls } = globalThis as unknown as { corvalineCalls: { operation: string }[] };
      return corvalineCalls.filter((call) => call.operation === 'setExternalUserId').length;
    });
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByText('Notifications', { exact: true }).click();
  const renew = page.getByRole('button', { name: 'Notify me ...' });
  const before = await countBindings();
  stage.sandbox.control.fault({
    request: 'GET /v1/notifications/one-signal/external-user-login-id-token',
    status: 500,
  });
  await renew.click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  expect(await countBindings()).toBe(before);
  await retry.click();
  await page.waitForTimeout(1000);
  expect(await countBindings()).toBe(before + 1);
  expect(await renew.isDisabled()).toBe(true);
  await page.waitForTimeout(1500);
  expect(await renew.isDisabled()).toBe(false);
});
