import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomer, getWorkspace, listWritable, page, stage } from './support/inbox';

const ADD = 'POST /v2/notes';
const REACT = 'POST /v1/notes/*';

beginAtInbox();

async function openConversation() {
  const [newest] = listWritable('WHATS_APP_CLOUD_DIRECT');
  if (!newest) throw new Error('There is no suitable conversation');
  await page.getByText(getCustomer(newest.contactId), { exact: true }).click();
  await field().waitFor();
  return newest.id;
}

const field = () => page.getByTestId('COMPOSER').getByRole('textbox');
const toNotes = () => page.getByRole('button', { name: 'Note', exact: true }).click();
const toChat = () => page.getByRole('button', { name: 'Chat', exact: true }).click();
const chip = (name: string) => page.getByRole('button', { name, exact: true });
const sentToCustomer = () => stage.sandbox.control.received({ request: 'POST /v4/messages' });
const getNotes = (id: string) =>
  (getWorkspace().timelines.get(id) ?? []).flatMap((entry) => (entry.timelineType === 'NOTE' ? entry : []));

const hasNote = (id: string, text: string) => getNotes(id).some(({ content }) => content === text);

test('a note mentions a colleague, keeps the mention when it is edited, and can be deleted', async () => {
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
  // The first Enter inserts the name, the second one saves the note.
  await page.keyboard.press('Enter');
  await page.keyboard.type('first');
  expect(await field().inputValue()).toBe('Ask @Lena Vogt first');
  await page.keyboard.press('Enter');
  await expectSoon(() => hasNote(id, 'Ask @Lena Vogt first'), true);
  const note = getNotes(id).find(({ content }) => content === 'Ask @Lena Vogt first');
  const getDocument = () => JSON.stringify(getWorkspace().noteDocuments.get(note?.noteId ?? ''));
  expect(getDocument()).toContain('"mention"');

  const editor = page.getByRole('textbox', { name: 'Write a note' }).last();
  const edit = async () => {
    await page.getByText('Ask @Lena Vogt first').click({ delay: 700 });
    await page.getByRole('button', { name: 'Edit' }).click();
    await page.getByText('Internal note').waitFor();
  };
  await edit();
  await editor.press('End');
  await editor.pressSequentially(' please');
  // A press beside the sheet closes it and keeps the text. While the sheet is still opening, such presses are ignored.
  const sheet = page.getByText('Internal note');
  await atRest(() => sheet.boundingBox());
  await page.mouse.click(195, 60);
  await sheet.waitFor({ state: 'hidden' });
  await edit();
  expect(await editor.inputValue()).toBe('Ask @Lena Vogt first please');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expectSoon(() => hasNote(id, 'Ask @Lena Vogt first please'), true);
  expect(getDocument()).toContain('"mention"');

  await page.getByText('Internal note').waitFor({ state: 'hidden' });
  await page.getByText('Ask @Lena Vogt first please').click({ delay: 700 });
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete note' }).click();
  await expectSoon(() => getNotes(id).some(({ noteId }) => noteId === note?.noteId), false);
  expect(await page.getByText('Ask @Lena Vogt').count()).toBe(0);
  expect(sentToCustomer()).toEqual([]);
  expect(stage.errors).toEqual([]);
});

test('the text of a note is never sent to the customer, not even after the note was refused', async () => {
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
  // Switch to the customer's text field before the answer arrives.
  await toChat();
  await page.getByRole('button', { name: 'OK' }).click();
  expect(await field().inputValue()).toBe('Guten Tag');
  await field().press('Enter');
  await expectSoon(() => sentToCustomer().length, 1);
  expect(JSON.stringify(sentToCustomer())).not.toContain('never pays');

  // The refused text is back in the field for notes, even after a reload.
  await page.reload();
  await field().waitFor();
  expect(await field().inputValue()).toBe('He never pays');
  expect(hasNote(id, 'He never pays')).toBe(false);
  await field().press('Enter');
  await expectSoon(() => hasNote(id, 'He never pays'), true);
  expect(sentToCustomer()).toHaveLength(1);
});

test('reactions show at once and are taken back if they are refused', async () => {
  const id = await openConversation();
  stage.sandbox.control.colleagueNotes({ conversationId: id, text: 'Wants a discount' });
  const note = page.getByText('Wants a discount');
  await note.waitFor();
  const getReactions = () => getNotes(id).find(({ content }) => content === 'Wants a discount')?.reactions;

  await note.click({ delay: 700 });
  expect(await page.getByRole('button', { name: 'Edit' }).count()).toBe(0);
  await page.getByRole('button', { name: '🎉' }).click();
  await chip('🎉 1').waitFor();
  await expectSoon(() => getReactions()?.[0]?.emojiUnicode, '🎉');

  stage.sandbox.control.fault({ request: REACT, status: 503, delay: 600 });
  await chip('🎉 1').click();
  await chip('🎉 1').waitFor({ state: 'hidden', timeout: 500 });
  await chip('🎉 1').waitFor();

  // The timeline counts as hidden until the sheet has closed, so the refusal must not arrive before that.
  stage.sandbox.control.fault({ request: 'POST /v3/messages/*', status: 503, delay: 2500 });
  stage.sandbox.control.customerWrites({ conversationId: id, text: 'Danke sehr' });
  await atRest(() => page.getByText('Danke sehr').boundingBox());
  await page.getByText('Danke sehr').click({ delay: 700 });
  await page.getByRole('button', { name: '👍' }).click();
  await chip('👍 1').waitFor();
  await chip('👍 1').waitFor({ state: 'hidden' });
});
