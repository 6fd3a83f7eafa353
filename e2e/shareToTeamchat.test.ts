/*
 * Follows messages into the team chat: one shared from a customer's conversation with two
 * recipients, and one that starts a new chat. The helpers pick suitable people and texts from the
 * sandbox's data instead of fixed names, and throw if there are none. They read that data when
 * called, so they belong inside a test, after the reset.
 */
import { getEntries } from '../sandbox/data/messages';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getMember, getWorkspace, listOpen, page, sandbox } from './support/inbox';
import { leave, openChat, press, rows, shown } from './support/screen';

const GROUP = 'Lieferplanung';

beginAtInbox();
beforeEach(async () => {
  await rows().first().waitFor();
});

/** A recent chat whose last entry is a customer's message with a text that appears only once. */
function findConversation() {
  for (const { id, contactId, type } of listOpen()) {
    if (type === 'MAIL') continue;
    const entries = getEntries(getWorkspace(), id);
    const last = entries.at(-1);
    // The tests find the message by its text alone, so very short texts are left out: 4 characters
    // are too few, 5 are enough.
    const isUnfit = last?.timelineType !== 'MESSAGE' || last.sentBySource || last.payload.length < 5;
    // Not every entry has a `payload`, hence the `in` check. The last entry counts itself, so 1
    // means that its text is unique.
    if (isUnfit || entries.filter((one) => 'payload' in one && one.payload === last.payload).length > 1) continue;
    return { name: getCustomerName(contactId), text: last.payload };
  }
  throw new Error('No customer waits for an answer');
}

/** A colleague with whom Jana has no chat yet. `getItems` returns the messages of their chat. */
function findStranger() {
  const { members, chats, chatItems } = getWorkspace();
  const { id: ownId } = getMember();
  // Searches the live map at each call, so `getItems` also finds a chat that is created after the
  // stranger was chosen.
  const findChat = (id: string) =>
    [...chats.values()].find(
      ({ type, memberIds }) => type === 'DIRECT' && memberIds.includes(ownId) && memberIds.includes(id),
    );
  // Jana is skipped herself as long as she has at least one direct chat, since that chat contains
  // her id for both conditions.
  const stranger = [...members.values()].find(({ id }) => !findChat(id));
  if (!stranger) throw new Error('Jana has a chat with everybody');
  const getItems = () => chatItems.get(findChat(stranger.id)?.id ?? '') ?? [];
  return { name: `${stranger.firstName} ${stranger.lastName}`, getItems };
}

/**
 * The search narrows the list to the name. A second call replaces the search text, and the earlier
 * tick has to survive that.
 */
async function tick(name: string) {
  await page.getByRole('searchbox').fill(name);
  await page.getByRole('checkbox', { name }).click();
}

test('a customer’s message can be shared with a group and a colleague, and leads them to the conversation', async () => {
  const { name, text } = findConversation();
  const stranger = findStranger();
  await openChat(name);
  // The row in the inbox shows the same text, so wait until the conversation covers it.
  await rows().first().waitFor({ state: 'hidden' });
  // Holding the button down for 800 ms makes this a long press, which opens the menu with the
  // share action.
  await shown(text).last().click({ delay: 800 });
  await shown('Share in team chat').last().click();
  await tick(GROUP);
  await tick(stranger.name);
  await press('Continue');
  await page.getByRole('textbox', { name: 'Message' }).fill('Who can help?');

  // The message to the group fails. The second attempt must not send the other one again.
  sandbox.control.fault({ request: 'POST /teamchat/v1/messages', status: 500 });
  await press('Share');
  // The exact name lists the group alone: the colleague has received the message and must be gone
  // from the recipients of the next attempt.
  await page.getByRole('button', { name: `Share with: ${GROUP}`, exact: true }).waitFor();
  await press('Share');
  await shown('Share message').waitFor({ state: 'detached' });
  // Exactly one text: a repeated message to the colleague would make the list longer.
  expect(stranger.getItems().map((item) => item.text)).toEqual(['Who can help?']);

  await leave();
  await page.getByTestId('TEAMCHAT_TAB').click();
  await shown(GROUP).last().click();
  await shown('Who can help?').last().waitFor();
  // The shared message is a link that quotes the customer's text. `visible` leaves out matches on
  // screens that are covered.
  await page.getByRole('link').filter({ hasText: text, visible: true }).last().click();
  await page.getByTestId('CONVERSATION_SCREEN_HEADER_BACK_BUTTON').waitFor();
  await shown(name).last().waitFor();
  await shown(text).last().waitFor();
});

test('the first message to a colleague creates their chat', async () => {
  const { name, getItems } = findStranger();
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByTestId('TEAMCHAT_FAB').click();
  await page.getByRole('searchbox').fill(name);
  // Creating the chat fails once, so the composer can only be reached through "Try again".
  sandbox.control.fault({ request: 'POST /teamchat/v1/chats', status: 500 });
  await press(new RegExp(name));
  await press('Try again');
  const field = page.getByTestId('COMPOSER').last().getByRole('textbox');
  await field.fill('Hello there');
  await field.press('Enter');
  await shown('Hello there').last().waitFor();
  // The text shows in the app first. Polling then confirms that the sandbox has a direct chat of
  // the two with this single message.
  await expectSoon(() => getItems().map((item) => item.text), ['Hello there']);
  await leave();
  await page.getByTestId('TEAMCHAT_FAB').waitFor();
});
