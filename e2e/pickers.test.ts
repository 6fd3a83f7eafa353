/*
 * Attaches photos, GIFs and files of the library to a message, puts one file into the header of a
 * template, and picks an emoji with a skin tone. Before each test a customer writes to the first
 * writable conversation of one channel type, which is then opened. The tests act through the sheet
 * of the composer and finally check the payload and the uploads that the sandbox received. Many
 * steps wait until an old entry has disappeared, so that the next click meets the results of the
 * new search.
 */
import { expectSoon } from './support/expectSoon';
import { beginWith, getSentMessages, listWritable, openConversation, page, sandbox, stage } from './support/inbox';
import { pickedFiles, press, search } from './support/screen';

const LIBRARY = 'GET /v1/file-system-nodes';
const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

beginWith(() => {
  const conversationId = listWritable('WHATS_APP_CLOUD_DIRECT')[0]?.id ?? '';
  sandbox.control.customerWrites({ conversationId, text: 'Haben Sie Bilder?' });
  return openConversation(conversationId);
});
// The customer's message must be on screen first, as one of the tests presses on it.
beforeEach(() => page.getByText('Haben Sie Bilder?').last().waitFor());

const composer = () => page.getByTestId('COMPOSER');
const openSheet = () =>
  composer()
    .getByRole('button', { name: /attachment/i })
    .click();
const photo = (name: string) => page.getByRole('checkbox', { name });

const received = (request: string) => sandbox.control.received(request);

/**
 * Needs the open sheet. The wait for the file dialog begins before the press that opens it, and
 * the files come from memory, so none has to exist on the disk.
 */
async function pickPhotos(...names: string[]) {
  const dialog = page.waitForEvent('filechooser');
  await press('Show library');
  await (await dialog).setFiles(names.map((name) => ({ name, mimeType: 'image/png', buffer: PIXEL })));
}

test('photos, a GIF and files of the library are sent with one message', async () => {
  await openSheet();
  await pickPhotos('Tisch.png', 'Stuhl.png');
  // Picked photos are ticked already, so this click takes Tisch.png out again and leaves
  // Stuhl.png.
  await photo('Tisch.png').click();
  await press('Giphy');
  await page.getByRole('searchbox').fill('thank');
  // The rocket belongs to the GIFs shown before the search. Once it is gone, the list shows the
  // new results.
  await page.getByRole('button', { name: /rocket/ }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /thank you/ }).click();
  // The second file is the GIF, next to the one photo that is still ticked.
  await pickedFiles().nth(1).waitFor();

  // The app repeats a failed request three times before it shows the error.
  sandbox.control.fault({ request: LIBRARY, status: 503, times: 4 });
  await openSheet();
  await press('Select files from Corvaline');
  // The first request and its three repetitions have used up the four faults, so this attempt gets
  // an answer.
  await press('Try again');
  // On its tick, at the end of the row.
  await page.getByRole('checkbox', { name: 'Logo.png' }).click({ position: { x: 348, y: 28 } });
  // Files stay selected while another search hides them.
  await page.getByRole('searchbox').fill('sofas');
  await page.getByRole('checkbox', { name: 'Preisliste_Sofas.pdf' }).click();
  await page.getByRole('searchbox').fill('nothing like it');
  await page.getByText('No search result').waitFor();
  await press('Select');
  // One photo, one GIF and two files of the library make four, although the last search hid both
  // library files when "Select" was pressed.
  await pickedFiles().nth(3).waitFor();

  await press('Send');
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()[0]?.payload).toMatchObject({ fileIds: Array(4).fill(expect.any(String)) });
  // One upload for the photo and one for the GIF. The unticked photo is not uploaded, and neither
  // are the files of the library, which the server has already.
  expect([received('POST /v1/files').length, received('POST /v1/files/giphy').length]).toEqual([1, 1]);
});

test('closing the sheet discards photos that were not attached, and unticking the last one removes it', async () => {
  await openSheet();
  await pickPhotos('Tisch.png', 'Stuhl.png');
  await page.getByRole('button', { name: 'Attach 2 elements' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await pickedFiles().count()).toBe(0);

  await openSheet();
  // The photos are still on offer after the sheet was closed, but no longer ticked: one click
  // leads to "Attach 1 element", not to two.
  await photo('Stuhl.png').click();
  await press('Attach 1 element');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await pickedFiles().count()).toBe(1);

  await openSheet();
  await photo('Stuhl.png').click();
  // With nothing ticked there is nothing to attach, so the button disappears. The file must leave
  // the composer without it.
  await page.getByRole('button', { name: /^Attach/ }).waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await pickedFiles().waitFor({ state: 'detached' });
});

test('the header of a template accepts one file of the library, and only of its own kind', async () => {
  await composer()
    .getByRole('button', { name: /template/i })
    .click();
  await search().fill('Kollektion');
  await press('Neue Kollektion');
  await page.getByLabel('Datum').fill('Freitag');
  await press('Upload an image');
  await press('Select file from Corvaline');
  // Waits for the images first. Otherwise the list could be empty because it is still loading, and
  // the next check would pass too early.
  await page.getByRole('radio').first().waitFor();
  // The library does have a price list, but as a PDF, and this header takes an image. So the
  // search must end without a match.
  await search().fill('Preisliste');
  await page.getByRole('radio').first().waitFor({ state: 'detached' });
  await search().fill('Logo');
  await page.getByRole('radio', { name: 'Logo.png' }).click();
  await press('Select');
  await press('Send');
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()[0]?.payload).toMatchObject({ headerFileId: expect.any(String) });
  // The template refers to the file in the library by its id, so nothing is uploaded.
  expect(received('POST /v1/files')).toEqual([]);
});

test('a reaction can have a skin tone', async () => {
  await page.getByText('Haben Sie Bilder?').last().click({ delay: 700 });
  await press('More');
  await page.getByRole('button', { name: /^😀/ }).waitFor();
  // With all rows at once, the sheet would open late.
  expect(await page.getByRole('button', { name: /^🇩🇪/u }).count()).toBe(0);
  await page.getByRole('searchbox').fill('thumbs');
  // The eyes do not match the search, so their absence shows that the list has been filtered.
  await page.getByRole('button', { name: /^👀/ }).waitFor({ state: 'detached' });
  // A long press opens the skin tones, while a short one would choose the plain emoji.
  await page.getByRole('button', { name: /^👍/ }).click({ delay: 700 });
  await page.getByRole('button', { name: /^👍🏽/u }).click();
  await page.getByRole('button', { name: '👍🏽 1', exact: true }).waitFor();
  expect(stage.errors).toEqual([]);
});
