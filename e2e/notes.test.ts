/*
 * Writes, edits, deletes and reacts to internal notes in the newest chat, and compares the screen
 * with the entries of the sandbox's timeline. The composer serves both customers and colleagues,
 * so several checks also look at the sent messages, where no note may appear. Faults with a delay
 * leave time to act between a request and its refusal. Notes are looked up afresh on each call,
 * because their content and reactions change during a test.
 */
import type { Locator } from 'playwright-core';
import { getEntries } from '../sandbox/data/messages';
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getSentMessages, getWorkspace, page, sandbox, stage } from './support/inbox';
import { button, field, openNewestChat, press } from './support/screen';

const ADD = 'POST /v2/notes';
const REACT = 'POST /v1/notes/*';

beginAtInbox();

/**
 * Returning an empty array drops the other entries, and leaves the result typed as notes.
 */
const getNotes = (id: string) =>
  getEntries(getWorkspace(), id).flatMap((entry) => (entry.timelineType === 'NOTE' ? entry : []));

/**
 * Compares the whole content, so a note with text added to it no longer counts.
 */
const hasNote = (id: string, text: string) => getNotes(id).some(({ content }) => content === text);

test('a note mentions a colleague, keeps the mention when it is edited, and can be deleted', async () => {
  const id = await openNewestChat();
  await press('Note');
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
  // Reads the stored document by the note's id on each call, so it can be checked again after the
  // edit. The quotes in the search text make sure that a JSON string is found and not a word in
  // the note.
  const getDocument = () => JSON.stringify(getWorkspace().noteDocuments.get(note?.noteId ?? ''));
  expect(getDocument()).toContain('"mention"');

  const editor = page.getByRole('textbox', { name: 'Write a note' }).last();
  // The press lasts 700 ms, which makes it a long press that opens the actions of the note. It
  // looks for the saved text, so it also works while an edit is not saved yet.
  const edit = async () => {
    await page.getByText('Ask @Lena Vogt first').click({ delay: 700 });
    await press('Edit');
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
  // The unsaved words have to be there when the same note is opened for editing again.
  await edit();
  expect(await editor.inputValue()).toBe('Ask @Lena Vogt first please');
  // A long text scrolls, and does not cover the button.
  const thanks = '\nThanks'.repeat(9);
  const long = `Ask @Lena Vogt first please${thanks}`;
  await editor.press('End');
  // `insertText` puts in the line breaks without pressing Enter, a key that saves a note in the
  // composer. With nine more lines the text has ten.
  await page.keyboard.insertText(thanks);
  await press('Send');
  await expectSoon(() => hasNote(id, long), true);
  expect(getDocument()).toContain('"mention"');

  await page.getByText('Internal note').waitFor({ state: 'hidden' });
  await page.getByText('Ask @Lena Vogt first please').click({ delay: 700 });
  await press('Delete');
  await press('Delete note');
  // Looks for the id, since the content has changed since the note was first found.
  await expectSoon(() => getNotes(id).some(({ noteId }) => noteId === note?.noteId), false);
  expect(await page.getByText('Ask @Lena Vogt').count()).toBe(0);
  expect(getSentMessages()).toEqual([]);
  expect(stage.errors).toEqual([]);
});

test('on a small screen every suggestion for a long note is visible, and none covers the button below', async () => {
  await openNewestChat();
  await page.setViewportSize({ width: 320, height: 315 });
  // Works for the composer and for the sheet alike. The "@" comes after nine full lines, so the
  // list has to find room beside a field of ten lines.
  const mention = async (editor: Locator, send: string) => {
    await editor.fill(`${'Thanks\n'.repeat(9)}@`);
    const first = page.getByTestId('SUGGESTIONS').getByText('Jana Petersen');
    // The mouse is moved to plain coordinates below, so the row must have come to rest before it
    // is measured.
    const row = await atRest(() => first.boundingBox());
    // A trial click checks that the button could be pressed and that nothing covers it, but does
    // not press it.
    await button(send).click({ trial: true });
    // Unlike `click`, this does not scroll to the row.
    await page.mouse.click(Number(row?.x) + 5, Number(row?.y) + 5);
    expect(await editor.inputValue()).toMatch(/@Jana Petersen $/);
  };
  await press('Note');
  await mention(field(), 'Add note');
  await press('Open menu');
  await press('Note');
  await mention(page.getByRole('dialog').getByRole('textbox'), 'Send');
});

test('the text of a note is never sent to the customer, not even after the note was refused', async () => {
  const id = await openNewestChat();
  // Each mode keeps its own text: switching to notes and back must bring up "Guten Tag", and
  // switching once more the note.
  await field().fill('Guten Tag');
  await press('Note');
  await page.keyboard.type('He never pays');
  await press('Chat');
  expect(await field().inputValue()).toBe('Guten Tag');
  await press('Note');
  expect(await field().inputValue()).toBe('He never pays');

  // The delay of 500 ms leaves time to switch to the chat, so the refusal arrives while the
  // customer's field is open. That is the moment when the note's text could end up in the wrong
  // field.
  sandbox.control.fault({ request: ADD, status: 503, delay: 500 });
  await field().press('Enter');
  // Switch to the customer's text field before the answer arrives.
  await press('Chat');
  await press('Cancel');
  expect(await field().inputValue()).toBe('Guten Tag');
  await field().press('Enter');
  await expectSoon(() => getSentMessages().length, 1);
  expect(JSON.stringify(getSentMessages())).not.toContain('never pays');

  // The refused text is back in the field for notes, even after a reload.
  await page.reload();
  await field().waitFor();
  expect(await field().inputValue()).toBe('He never pays');
  // The refusal must leave no note behind, or the next Enter would not prove that it was saved
  // then.
  expect(hasNote(id, 'He never pays')).toBe(false);
  await field().press('Enter');
  await expectSoon(() => hasNote(id, 'He never pays'), true);
  expect(getSentMessages()).toHaveLength(1);
});

test('reactions show at once and are taken back if they are refused', async () => {
  const id = await openNewestChat();
  sandbox.control.colleagueNotes({ conversationId: id, text: 'Wants a discount' });
  const note = page.getByText('Wants a discount');
  await note.waitFor();
  const getReactions = () => getNotes(id).find(({ content }) => content === 'Wants a discount')?.reactions;

  await note.click({ delay: 700 });
  // Waits until the sheet is open. Before that, the missing "Edit" button would say nothing about
  // a colleague's note.
  await button('🎉').waitFor();
  expect(await page.getByRole('button', { name: 'Edit' }).count()).toBe(0);
  await press('🎉');
  await button('🎉 1').waitFor();
  await expectSoon(() => getReactions()?.[0]?.emojiUnicode, '🎉');

  // The reaction disappears at once and returns when the refusal arrives after 1.5 seconds.
  // Without the delay, the hidden state could be too short to be seen.
  sandbox.control.fault({ request: REACT, status: 503, delay: 1500 });
  await press('🎉 1');
  await button('🎉 1').waitFor({ state: 'hidden' });
  await button('🎉 1').waitFor();

  // The timeline counts as hidden until the sheet has closed, so the refusal must not arrive before that.
  sandbox.control.fault({ request: 'POST /v3/messages/*', status: 503, delay: 2500 });
  sandbox.control.customerWrites({ conversationId: id, text: 'Danke sehr' });
  // A new message moves the timeline, and a long press on a moving row could miss it.
  await atRest(() => page.getByText('Danke sehr').boundingBox());
  await page.getByText('Danke sehr').click({ delay: 700 });
  await press('👍');
  await button('👍 1').waitFor();
  await button('👍 1').waitFor({ state: 'hidden' });
});
