/*
 * Follows picked files from the composer to the customer, and counts the copies that the app keeps
 * in the browser's database meanwhile. `pick` adds files one by one and returns when each has its
 * copy, so a test may reload or leave directly afterwards. The copies have to last until the files
 * are sent, removed or the user signs out. What was sent is read from the sandbox, as the contents
 * of the files behind the message.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { dropFile, PICTURE_WIDTH } from './support/dropFile';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getSentMessages, getWorkspace, page, sandbox, stage } from './support/inbox';
import { leave, openNewestChat, pickedFiles, press } from './support/screen';

beginAtInbox();

/** The number of files that the app has stored in the browser. */
const countCopies = () =>
  page.evaluate<number>(`new Promise((resolve, reject) => {
    const opening = indexedDB.open('corvaline-files');
    opening.onupgradeneeded = () => opening.transaction.abort();
    opening.onerror = () => resolve(0);
    opening.onsuccess = () => {
      const counting = opening.result.transaction('copies').objectStore('copies').count();
      counting.onerror = reject;
      counting.onsuccess = () => resolve(counting.result);
      opening.result.close();
    };
  })`);

/** The contents of the files that customers have got. */
const getSentFiles = () =>
  getSentMessages()
    .flatMap(({ payload }) => ('fileIds' in payload && payload.fileIds) || [])
    .map((id) => Buffer.from(getWorkspace().files.get(id)?.bytes as Uint8Array).toString('latin1'));

/**
 * Waits for each file before dropping the next, which keeps their order equal to that of the
 * names. The last check expects one copy per file shown, including those picked earlier: two files
 * and three new ones make five.
 */
async function pick(...names: string[]) {
  const before = await pickedFiles().count();
  for (const [index, name] of names.entries()) {
    await dropFile(page, name);
    await pickedFiles()
      .nth(before + index)
      .waitFor();
  }
  await expectSoon(countCopies, before + names.length);
}

test('picked files outlive a reload, also while they are being sent, and are deleted from the device afterwards', async () => {
  await openNewestChat();
  await pick('a.png', 'b.png', 'c.png');
  await page.reload();
  await pickedFiles().nth(2).waitFor();
  // `every` is true for an empty list, so the wait for the third file has to come first. The
  // natural width shows that the pictures were really loaded from their copies after the reload.
  await page.waitForFunction(
    `[...document.querySelectorAll('[data-testid=COMPOSER] img')].every((one) => one.naturalWidth === ${PICTURE_WIDTH})`,
  );
  // A click on a picked file removes it, and its copy must go as well. Of a.png, b.png and c.png,
  // the last two remain.
  await pickedFiles().first().click();
  await expectSoon(countCopies, 2);

  // The upload gets no answer, so the reload falls into the middle of sending. The files have left
  // the composer by then, and their copies are all that can bring them back.
  sandbox.control.fault({ request: 'POST /v1/files*', hold: true });
  await press('Send');
  await pickedFiles().first().waitFor({ state: 'detached' });
  await page.reload();
  // Answers the alert that the message was not sent.
  await press('Cancel');
  await pickedFiles().nth(1).waitFor();
  await expectSoon(countCopies, 2);

  // Without this, the second attempt would be held like the first.
  sandbox.control.clearFaults();
  await press('Send');
  await expectSoon(countCopies, 0);
  // The last five characters of each content hold the file's name, which shows that both files
  // arrived, in their order.
  expect(getSentFiles().map((content) => content.slice(-5))).toEqual(['b.png', 'c.png']);
  expect(stage.errors).toEqual([]);
});

test('the composer scrolls to the newest file, and a sign-out deletes all files from the device', async () => {
  await openNewestChat();
  await pick('a.pdf', 'b.pdf', 'c.pdf');
  // The right edge of the last "Remove" button has to lie inside the window, so the row has
  // scrolled to its end.
  await page.waitForFunction(
    `[...document.querySelectorAll('[data-testid=COMPOSER] [aria-label=Remove]')].at(-1).getBoundingClientRect().right < innerWidth`,
  );
  await leave();
  await page.getByTestId('PROFILE_TAB').click();
  await press('Logout');
  await expectSoon(countCopies, 0);
});

test('a file that is deleted after it was picked still reaches the customer', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'picked-'));
  const file = join(folder, 'offer.pdf');
  writeFileSync(file, '%PDF offer');
  await openNewestChat();
  await press(/attachment/i);
  // The wait starts before the press, as the event could otherwise pass unnoticed.
  const dialog = page.waitForEvent('filechooser');
  await press('Upload file');
  await (await dialog).setFiles(file);
  // The copy must be complete before the folder is deleted, since it is the only source left for
  // the upload.
  await expectSoon(countCopies, 1);
  rmSync(folder, { recursive: true });
  await press('Send');
  await expectSoon(getSentFiles, ['%PDF offer']);
});
