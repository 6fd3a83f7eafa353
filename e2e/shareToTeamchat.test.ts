import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

const GROUP = 'Lieferplanung';

beginAtInbox();
beforeEach(async () => {
  await page.getByTestId('CONVERSATION_CELL').first().waitFor();
});

/** A recent chat that ends with a text which the customer has written only once. */
function findConversation() {
  const { conversations, contacts, timelines } = getWorkspace();
  const recent = [...conversations.values()]
    .filter(({ type, status }) => status === 'OPEN' && type !== 'MAIL')
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));
  for (const { id, contactId } of recent) {
    const entries = timelines.get(id) ?? [];
    const last = entries.at(-1);
    const isOwn = last?.timelineType !== 'MESSAGE' || last.sentBySource || last.payload.length < 5;
    if (isOwn || entries.filter((one) => 'payload' in one && one.payload === last.payload).length > 1) continue;
    const { firstName, lastName } = contacts.get(contactId) ?? {};
    return { name: `${firstName} ${lastName}`, text: last.payload };
  }
  throw new Error('No customer waits for an answer');
}

/** A colleague with whom Jana has no chat yet. */
function findStranger() {
  const { members, chats } = getWorkspace();
  const jana = [...members.values()].find(({ firstName }) => firstName === 'Jana');
  const directs = [...chats.values()].filter(
    ({ type, memberIds }) => type === 'DIRECT' && memberIds.includes(`${jana?.id}`),
  );
  const stranger = [...members.values()].find(({ id }) => !directs.some(({ memberIds }) => memberIds.includes(id)));
  if (!stranger) throw new Error('Jana has written to everybody');
  const getItems = () => {
    const direct = [...chats.values()].find(
      ({ type, memberIds }) =>
        type === 'DIRECT' && memberIds.includes(stranger.id) && memberIds.includes(`${jana?.id}`),
    );
    return getWorkspace().chatItems.get(direct?.id ?? '') ?? [];
  };
  return { name: `${stranger.firstName} ${stranger.lastName}`, getItems };
}

const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

async function tick(name: string) {
  await page.getByRole('searchbox').fill(name);
  await page.getByRole('checkbox', { name }).click();
}

test('a customer’s message reaches a group and a colleague with a note, and leads back to the customer', async () => {
  const { name, text } = findConversation();
  const stranger = findStranger();
  await shown(name).click();
  // The inbox shows the same text in its row until the conversation covers it.
  await page.getByTestId('CONVERSATION_CELL').filter({ visible: true }).first().waitFor({ state: 'hidden' });
  await shown(text).click({ delay: 800 });
  await shown('Share in team chat').click();
  await tick(GROUP);
  await tick(stranger.name);
  await button('Continue').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Who can help?');

  // Only the group is missed, and only the group gets it at the second try.
  stage.sandbox.control.fault({ request: 'POST /teamchat/v1/messages', status: 500 });
  await button('Share').click();
  await page.getByRole('button', { name: `Share with: ${GROUP}`, exact: true }).waitFor();
  await button('Share').click();
  await shown('Share message').waitFor({ state: 'detached' });
  expect(stranger.getItems().map((item) => item.text)).toEqual(['Who can help?']);

  await page.getByTestId('CONVERSATION_SCREEN_HEADER_BACK_BUTTON').click();
  await page.getByTestId('TEAMCHAT_TAB').click();
  await shown(GROUP).click();
  await shown('Who can help?').waitFor();
  await page.getByRole('button').filter({ hasText: text, visible: true }).last().click();
  await page.getByTestId('CONVERSATION_SCREEN_HEADER_BACK_BUTTON').waitFor();
  await shown(name).waitFor();
  await shown(text).waitFor();
});

test('the first message to a colleague begins their chat', async () => {
  const { name, getItems } = findStranger();
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByTestId('TEAMCHAT_FAB').click();
  await page.getByRole('searchbox').fill(name);
  stage.sandbox.control.fault({ request: 'POST /teamchat/v1/chats', status: 500 });
  const row = page.getByRole('button', { name });
  await row.click();
  await page.getByRole('searchbox').waitFor();
  await row.click();
  const field = page.getByTestId('COMPOSER').last().getByRole('textbox');
  await field.fill('Hello there');
  await field.press('Enter');
  await shown('Hello there').waitFor();
  for (let tries = 0; tries < 40 && getItems().length === 0; tries++) await page.waitForTimeout(50);
  expect(getItems().map((item) => item.text)).toEqual(['Hello there']);
  await button('Back').click();
  await page.getByTestId('TEAMCHAT_FAB').waitFor();
});
