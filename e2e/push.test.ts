/*
 * Plays notifications and links into the app through objects in the page, and checks which screen
 * they lead to. Each test waits until the user is registered with the push service, as the app
 * handles notifications only from then on. `tell` either lets a notification arrive, with the
 * answer whether it is shown, or opens it. The ids come from the sandbox's workspaces, so the
 * target of each notification exists there, except where an unknown one is meant.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getMember, getWorkspace, page, sandbox } from './support/inbox';
import { button, leave, press, shown } from './support/screen';

beginAtInbox();
beforeEach(async () => {
  // The app is ready for notifications when it has registered the user with the push service.
  await page.waitForFunction(
    `corvalineCalls.some(({ operation, args }) => operation === 'setExternalUserId' && args[0])`,
  );
});

/** Lets a notification arrive, or be opened by the user. Returns whether it is shown. */
const tell = (what: 'arrive' | 'open', additionalData: Record<string, string | undefined>) =>
  page.evaluate<boolean>(`Boolean(corvalinePush.${what}(${JSON.stringify({ additionalData })}))`);

test('a notification opens its conversation in another workspace; none is shown for the open conversation', async () => {
  // This is not the workspace the app starts in, so opening the notification has to switch
  // workspaces as well.
  const workspace = getWorkspace('Tannhof Living UK');
  const { id: workspaceId, conversations } = workspace;
  const [conversation] = [...conversations.values()].filter(({ status, type }) => status === 'OPEN' && type !== 'MAIL');
  const conversationId = conversation?.id ?? '';
  const message = { notificationType: 'NEW_MESSAGE', conversationId, workspaceId };
  expect(await tell('arrive', message)).toBe(true);

  await tell('open', message);
  await button('Back').waitFor();
  await shown(getCustomerName(conversation?.contactId ?? '', workspace))
    .first()
    .waitFor();
  // The same message was shown before its conversation was open. Now it is held back, while one
  // for another conversation still appears.
  expect(await tell('arrive', message)).toBe(false);
  expect(await tell('arrive', { ...message, conversationId: 'another' })).toBe(true);
  await leave();
  await page.getByTestId('INBOX_TAB').waitFor();
});

test('a notification about a reply opens the thread above its chat, which is open only once', async () => {
  const { chats, chatItems } = getWorkspace();
  const { id: me } = getMember();
  // Takes the last reply in a group that the signed-in user belongs to. An item with a parent is a
  // reply, and the parent's id serves as the id of the thread.
  const reply = [...chatItems.values()].flat().findLast(({ parentId, chatId }) => {
    const chat = chats.get(chatId);
    return parentId !== null && chat?.type === 'GROUP' && chat.memberIds.includes(me);
  });
  const chat = chats.get(reply?.chatId ?? '');
  // The chat is opened first, so the second notification finds it on screen and has to put the
  // thread on top of it.
  await tell('open', { notificationType: 'TC_NEW_MESSAGE_GROUP', chatId: chat?.id });
  await page.getByPlaceholder(`Message to ${chat?.name}`).waitFor();
  const data = { chatId: chat?.id, threadId: reply?.parentId ?? '', chatType: chat?.type };
  await tell('open', { notificationType: 'TC_NEW_MESSAGE_THREAD', ...data });
  await shown(reply?.text ?? '')
    .first()
    .waitFor();
  await page.getByText('Thread', { exact: true }).first().waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Thread', { exact: true }).first().waitFor({ state: 'detached' });
  await shown(chat?.name ?? '')
    .first()
    .waitFor();
  // One Escape closed the thread, and a second one must be enough to reach the list. If the thread
  // had opened its chat once more, that chat would still cover the button.
  await page.keyboard.press('Escape');
  await page.getByTestId('TEAMCHAT_FAB').waitFor();
});

test('a notification opens its chat at once, and keeps an earlier link to another workspace from covering it', async () => {
  const { id: workspaceId, chats } = getWorkspace();
  const [chat] = [...chats.values()].filter(({ type }) => type === 'GROUP');
  const { id: elsewhere, conversations } = getWorkspace('Tannhof Living UK');
  const path = `/inbox/${[...conversations.keys()][0]}?workspaceId=${elsewhere}`;
  await page.evaluate(`corvalineLink(location.origin + '${path}')`);
  // The requests for chats stay without an answer, repetitions included, so the address can change
  // only if the app does not wait for the chat's data.
  sandbox.control.fault({ request: 'GET /teamchat/v1/chats/*', hold: true, times: 99 });
  await tell('open', { notificationType: 'TC_NEW_MESSAGE_GROUP', chatId: chat?.id, workspaceId });
  const getPath = () => new URL(page.url()).pathname;
  await expectSoon(getPath, `/teamchat/${chat?.id}`);
  // The earlier link may take effect late, as it needs another workspace. So the path is checked
  // again after it has settled, and must still be that of the chat.
  expect(await atRest(getPath, 1500)).toBe(`/teamchat/${chat?.id}`);
});

test('a user can register the phone for notifications again, and a failure can be repeated', async () => {
  const countRegistrations = () =>
    page.evaluate<number>(`corvalineCalls.filter(({ operation }) => operation === 'setExternalUserId').length`);
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByText('Notifications', { exact: true }).click();
  const renew = button('Notify me ...');
  // The registration at the start is already in the list of calls, so the test compares with this
  // number and not with zero.
  const before = await countRegistrations();
  sandbox.control.fault({
    request: 'GET /v1/notifications/one-signal/external-user-login-id-token',
    status: 500,
  });
  await renew.click();
  await button('Try again').waitFor();
  // The token is requested before the user is registered, so a failed request must not add a call.
  expect(await countRegistrations()).toBe(before);
  await press('Try again');
  await expectSoon(countRegistrations, before + 1);
  // The button is disabled for a moment after a registration that succeeded, and can then be used
  // again.
  expect(await renew.isDisabled()).toBe(true);
  await expectSoon(() => renew.isDisabled(), false);
});
