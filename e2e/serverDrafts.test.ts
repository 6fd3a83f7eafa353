/*
 * Checks drafts that are stored on the platform and shared between devices. Each device is a page
 * from openPhone, which switches on the feature flags before the app starts, and a second one is
 * opened where a draft has to move. The tests write on one page, wait until the draft has reached
 * the sandbox, and only then continue on the other, because a page loads the draft when it opens
 * the chat. The stored drafts, the sent messages and the request log are read directly from the
 * sandbox.
 */
import { atRest } from './support/atRest';
import { dropFile } from './support/dropFile';
import { expectSoon } from './support/expectSoon';
import { beginWith, getSentMessages, getWorkspace, page, sandbox, signInToInbox, stage } from './support/inbox';
import { field, leave, openDrafts, openNewestChat, press, replyTo, search } from './support/screen';

const SAVE = 'PUT /v1/drafts';
const LOAD = 'GET /v1/drafts/latest';

beginWith(() => {
  // Drafts that come with the sample data would mix with the lists which the tests compare as a
  // whole.
  getWorkspace().drafts.clear();
  return openPhone();
});

/** Switches on the feature flags for drafts before the app starts. */
const switchOn = `{
  let settings;
  Object.defineProperty(globalThis, 'corvalineSettings', {
    get: () => settings,
    set: (given) => { settings = { ...given, FEATURE_FLAGS: 'ma-persist-draft,ma-draft-controller' }; },
  });
}`;

/** Opens the inbox on a new device with these features. */
async function openPhone() {
  // An init script takes effect from the next navigation on. A plain file of the same origin is
  // therefore opened first, and the app itself starts only after the script is in place.
  const phone = await stage.open('/favicon.ico');
  await phone.addInitScript(switchOn);
  await phone.goto(new URL('/', phone.url()).href);
  return signInToInbox(phone);
}

/** Opens the newest chat, and waits until its draft has loaded. */
async function open(phone = page) {
  await openNewestChat(phone);
  // The field also stops being read-only when the load is slow or fails, and the test of late
  // drafts relies on that.
  await field(phone).and(phone.locator(':not([readonly])')).waitFor();
}
/**
 * A draft that is no text message, such as a half-filled template, appears by its type, so it
 * cannot pass unnoticed where an empty list is expected.
 */
const getDrafts = () =>
  [...getWorkspace().drafts.values()].map(({ body }) => (body.type === 'TEXT_MESSAGE' ? body.payload : body.type));

test('a draft continues on another device, with its file and the message to which it replies', async () => {
  const conversationId = await openNewestChat();
  sandbox.control.customerWrites({ conversationId, text: 'Und das Angebot?' });
  await replyTo('Und das Angebot?');
  await field().pressSequentially('Guten Tag', { delay: 20 });
  await dropFile(page, 'Angebot.pdf');
  await page.getByText('Angebot.pdf').waitFor();
  await leave();
  await expectSoon(getDrafts, ['Guten Tag']);
  // Nine keystrokes and a file lead to at most three saves, so the app has to gather changes and
  // not save after each letter.
  expect(sandbox.control.received(SAVE).length).toBeLessThan(4);

  const other = await openPhone();
  await open(other);
  await other.getByText('Angebot.pdf').waitFor();
  expect(await field(other).inputValue()).toBe('Guten Tag');
  // Puts the cursor behind the loaded text. Otherwise ", Ada" could land elsewhere in it.
  await field(other).press('End');
  await field(other).pressSequentially(', Ada');
  await field(other).press('Enter');
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()[0]?.payload).toMatchObject({
    payload: 'Guten Tag, Ada',
    fileIds: [expect.any(String)],
    replyTo: expect.stringMatching(/./),
  });
  // The second device sends the id of the file that is already stored and does not upload it
  // again.
  expect(sandbox.control.received('POST /v1/files*').length).toBe(1);
  await other.context().close();
  expect(stage.errors).toEqual([]);
});

test('a draft that was sent on another device returns on neither of them', async () => {
  await open();
  await field().fill('Guten Tag');
  await leave();
  await expectSoon(getDrafts, ['Guten Tag']);
  const other = await openPhone();
  await open(other);
  await field(other).press('Enter');
  await expectSoon(getDrafts, []);
  await leave(other);
  // The first page left the chat with "Guten Tag" in its field, so it must also drop its own copy
  // and not just find nothing on the platform.
  for (const phone of [other, page]) {
    await open(phone);
    expect(await field(phone).inputValue()).toBe('');
  }

  // The same while the conversation is open on both.
  await field().fill('Bis morgen');
  await expectSoon(getDrafts, ['Bis morgen']);
  // The other device has to open the chat again to load the draft that was written meanwhile.
  await leave(other);
  await open(other);
  await field(other).press('Enter');
  await page.getByText('Bis morgen').first().waitFor();
  await expectSoon(() => field().inputValue(), '');
  // The first page still had the text when the message was sent. A late save from it would bring
  // the draft back, so the list is watched for a while.
  expect(await atRest(getDrafts, 1500)).toEqual([]);
  await other.context().close();
  expect(stage.errors).toEqual([]);
});

const getDraftFiles = () =>
  [...getWorkspace().drafts.values()].flatMap(({ body }) => (body.type === 'TEXT_MESSAGE' ? body.fileIds : []));

test('the draft of a new conversation keeps its file after a reload and in the list of drafts', async () => {
  const { contacts, channels } = getWorkspace();
  const channel = [...channels.values()].find(({ type }) => type === 'MAIL');
  // Handles without an address yield an empty array, which flatMap removes. Two handles of which
  // one has an address thus give a single entry, and the first of them all is used.
  const email = [...contacts.values()].flatMap(({ handles }) => handles.flatMap((one) => one.email ?? []))[0] ?? '';
  await page.evaluate(`corvalineFlags('ma-drafts-tab', true)`);
  await page.getByTestId('INBOX_FAB').click();
  await page.getByRole('searchbox', { name: /Search by name/ }).fill(email);
  await page.getByRole('radio', { name: email }).click();
  await press('Select');
  await page.getByText('Select a channel', { exact: true }).click();
  await page.getByRole('radio', { name: channel?.name }).click();
  await press('Select');
  await page.getByRole('textbox', { name: 'Subject' }).fill('Ihr Sofa');
  await press('Start conversation');
  await field().fill('Guten Tag');
  await dropFile(page, 'Angebot.pdf');
  // The file must be part of the stored draft before the reload, which would break off an upload
  // that is still running.
  await expectSoon(() => getDraftFiles().length, 1);

  await page.reload();
  await field().waitFor();
  await expectSoon(() => field().inputValue(), 'Guten Tag');
  await page.getByText('Ihr Sofa').waitFor();
  await leave();
  // Set again because the page has been reloaded since the first call.
  await page.evaluate(`corvalineFlags('ma-drafts-tab', true)`);
  await openDrafts();
  await page.getByTestId('DRAFTS_SCREEN').getByRole('button').filter({ hasText: 'Guten Tag' }).click();
  await page.getByTestId('COMPOSER').getByText('Angebot.pdf').waitFor();
  // In a mail Enter begins a new line.
  await field().press('End');
  await field().press('Enter');
  await page.keyboard.type('Anbei das Angebot');
  // What is typed before the answer belongs to the conversation that this message creates, not to a second new one.
  sandbox.control.fault({ request: 'POST /v4/messages', after: true, delay: 2000 });
  await press('Send');
  // Typed within the two seconds in which the answer to the sent message is held back, so the app
  // does not yet know the new conversation.
  await field().fill('PS');
  const getKeys = () => [...getWorkspace().drafts.values()].map(({ key }) => Object.keys(key));
  // One draft remains, and its key consists of the conversation alone: "PS" has moved to the
  // conversation that was created.
  await expectSoon(getKeys, [['conversationId']]);
  expect(getSentMessages()).toMatchObject([
    { payload: { payload: 'Guten Tag\nAnbei das Angebot', subject: 'Ihr Sofa', fileIds: [expect.any(String)] } },
  ]);
  expect(stage.errors).toEqual([]);
});

test('a draft that loads late is joined with newer text, and writing is possible if it does not load', async () => {
  await open();
  await field().fill('Erster Satz');
  await expectSoon(getDrafts, ['Erster Satz']);

  const other = await openPhone();
  // The draft arrives after four seconds, and "Neu" is typed before that. The stored "Erster Satz"
  // then goes in front of it on a line of its own, which gives "Erster Satz\nNeu" in the field and
  // on the platform.
  sandbox.control.fault({ request: LOAD, delay: 4000, times: 2 });
  await open(other);
  await field(other).pressSequentially('Neu');
  await expectSoon(getDrafts, ['Erster Satz\nNeu']);
  expect(await field(other).inputValue()).toBe('Erster Satz\nNeu');

  await leave(other);
  sandbox.control.fault({ request: LOAD, status: 503, times: 20 });
  await open(other);
  // No load succeeds here, so this text comes from what the device has kept itself.
  expect(await field(other).inputValue()).toBe('Erster Satz\nNeu');
  await other.context().close();
});

test('a half-filled template opens again after a restart, but only once', async () => {
  await open();
  await field().fill('Guten Tag');
  await press('Templates');
  // Written without the umlaut on purpose: the search has to find "angekündigt" all the same.
  await search().fill('angekundigt');
  await press(/^Lieferung angekündigt/);
  await page.getByLabel('Datum').fill('Montag');
  const getValues = () =>
    [...getWorkspace().drafts.values()].flatMap(({ body }) => ('variableValues' in body ? body.variableValues : []));
  // The date is the second variable of this template, hence index 1.
  await expectSoon(() => getValues()[1], 'Montag');

  await page.reload();
  await page.getByLabel('Datum').waitFor();
  expect(await page.getByLabel('Datum').inputValue()).toBe('Montag');
  // Leaving the template gives it up. The stored draft becomes the plain text from before, and the
  // form must not open a second time.
  await leave();
  await expectSoon(getDrafts, ['Guten Tag']);
  expect(await atRest(() => page.getByLabel('Datum').count())).toBe(0);
  expect(await field().inputValue()).toBe('Guten Tag');
});
