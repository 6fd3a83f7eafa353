import type { Locator } from 'playwright-core';
import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

const ADD = 'POST /v2/notes';
const REACT = 'POST /v1/notes/*';

beginAtInbox();

/** Opens the newest conversation that takes messages and reactions. */
async function openConversation() {
  const workspace = getWorkspace();
  const soon = new Date(Date.now() + 60_000).toISOString();
  const [newest] = [...workspace.conversations.values()]
    .filter(({ status, openUntil, closedForAnswers, channelId }) => {
      const channel = workspace.channels.get(channelId)?.channelConfigurationType;
      const isOpen = status === 'OPEN' && !closedForAnswers && (!openUntil || openUntil > soon);
      return isOpen && channel === 'WHATS_APP_CLOUD_DIRECT';
    })
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));
  const { firstName, lastName } = workspace.contacts.get(newest?.contactId ?? '') ?? {};
  await page.getByText(`${firstName} ${lastName}`, { exact: true }).click();
  await field().waitFor();
  return newest?.id ?? '';
}

const field = () => page.getByTestId('COMPOSER').getByRole('textbox');
const toNotes = () => page.getByRole('button', { name: 'Note', exact: true }).click();
const toChat = () => page.getByRole('button', { name: 'Chat', exact: true }).click();
const chip = (name: string) => page.getByRole('button', { name, exact: true });
const sentToCustomer = () => stage.sandbox.control.received({ request: 'POST /v4/messages' });
const getNotes = (id: string) =>
  (getWorkspace().timelines.get(id) ?? []).flatMap((entry) => (entry.timelineType === 'NOTE' ? entry : []));

async function hold(target: Locator) {
  const box = await target.boundingBox();
  await page.mouse.move(Number(box?.x) + 8, Number(box?.y) + 8);
  await page.mouse.down();
  await page.waitForTimeout(700);
  await page.mouse.up();
}

async function until(isDone: () => boolean) {
  for (let tries = 0; tries < 100 && !isDone(); tries++) await page.waitForTimeout(50);
  expect(isDone()).toBe(true);
}

test('a note names a colleague, is changed without losing them, and goes', async () => {
  const id = await openConversation();
  await toNotes();
  await page.keyboard.type('Ask @');
  const suggestions = page.getByTestId('SUGGESTIONS');
  await suggestions.waitFor();
  await page.keyboard.press('Escape');
  await suggestions.waitFor({ state: 'hidden' });
  await page.keyboard.press('Backspace');
  await page.keyboard.type('@len');
  await suggestions.getByText('Lena Vogt').waitFor();
  // The first Enter takes the name, the second one saves.
  await page.keyboard.press('Enter');
  await page.keyboard.type('first');
  expect(await field().inputValue()).toBe('Ask @Lena Vogt first');
  await page.keyboard.press('Enter');
  await until(() => getNotes(id).some(({ content }) => content === 'Ask @Lena Vogt first'));
  const note = getNotes(id).find(({ content }) => content === 'Ask @Lena Vogt first');
  const getDocument = () => JSON.stringify(getWorkspace().noteDocuments.get(note?.noteId ?? ''));
  expect(getDocument()).toContain('"mention"');

  const editor = page.getByRole('textbox', { name: 'Write a note' }).last();
  const edit = async () => {
    await hold(page.getByText('Ask @Lena Vogt first'));
    await page.getByRole('button', { name: 'Edit' }).click();
    await page.getByText('Internal note').waitFor();
  };
  await edit();
  await editor.press('End');
  await editor.pressSequentially(' please');
  // A press beside the sheet closes it, but not while it is still opening. What was typed waits.
  const sheet = page.getByText('Internal note');
  for (let tries = 0; tries < 20 && (await sheet.isVisible()); tries++) {
    await page.mouse.click(195, 60);
    await page.waitForTimeout(500);
  }
  await sheet.waitFor({ state: 'hidden' });
  await edit();
  expect(await editor.inputValue()).toBe('Ask @Lena Vogt first please');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await until(() => getNotes(id).some(({ content }) => content === 'Ask @Lena Vogt first please'));
  expect(getDocument()).toContain('"mention"');

  await page.getByText('Internal note').waitFor({ state: 'hidden' });
  await hold(page.getByText('Ask @Lena Vogt first please'));
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete note' }).click();
  await until(() => !getNotes(id).some(({ noteId }) => noteId === note?.noteId));
  expect(await page.getByText('Ask @Lena Vogt').count()).toBe(0);
  expect(sentToCustomer()).toEqual([]);
  expect(stage.errors).toEqual([]);
});

test('what is typed as a note never reaches the customer, also when it is refused', async () => {
  const id = await openConversation();
  await field().fill('Guten Tag');
  await toNotes();
  await page.keyboard.type('He never pays');
  await toChat();
  expect(await field().inputValue()).toBe('Guten Tag');
  await toNotes();
  expect(await field().inputValue()).toBe('He never pays');

  stage.sandbox.control.fault({ request: ADD, status: 503, delay: 500 });
  await field().press('Enter');
  // Back to the customer while the note is still on its way.
  await toChat();
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await field().inputValue()).toBe('Guten Tag');
  await field().press('Enter');
  await until(() => sentToCustomer().length === 1);
  expect(JSON.stringify(sentToCustomer())).not.toContain('never pays');

  // It waits where it was written, after a reload too.
  await page.reload();
  await field().waitFor();
  expect(await field().inputValue()).toBe('He never pays');
  expect(getNotes(id).some(({ content }) => content === 'He never pays')).toBe(false);
  await field().press('Enter');
  await until(() => getNotes(id).some(({ content }) => content === 'He never pays'));
  expect(sentToCustomer()).toHaveLength(1);
});

test('reactions show at once, and go when they are refused', async () => {
  const id = await openConversation();
  stage.sandbox.control.colleagueNotes({ conversationId: id, text: 'Wants a discount' });
  const note = page.getByText('Wants a discount');
  await note.waitFor();
  const getReactions = () => getNotes(id).find(({ content }) => content === 'Wants a discount')?.reactions;

  await hold(note);
  expect(await page.getByRole('button', { name: 'Edit' }).count()).toBe(0);
  await page.getByRole('button', { name: '🎉' }).click();
  await chip('🎉 1').waitFor();
  await until(() => getReactions()?.[0]?.emojiUnicode === '🎉');

  stage.sandbox.control.fault({ request: REACT, status: 503, delay: 600 });
  await chip('🎉 1').click();
  await chip('🎉 1').waitFor({ state: 'hidden', timeout: 500 });
  await chip('🎉 1').waitFor();

  // What lies under a closing sheet counts as hidden, so the refusal takes its time.
  stage.sandbox.control.fault({ request: 'POST /v3/messages/*', status: 503, delay: 2500 });
  stage.sandbox.control.customerWrites({ conversationId: id, text: 'Danke sehr' });
  await page.getByText('Danke sehr').waitFor();
  await page.waitForTimeout(500);
  await hold(page.getByText('Danke sehr'));
  await page.getByRole('button', { name: '👍' }).click();
  await chip('👍 1').waitFor();
  await chip('👍 1').waitFor({ state: 'hidden' });
});
