/*
 * Tests the file viewer against a conversation in which a customer has sent four files of
 * different kinds. Before each test the newest file is opened, so the tests start at the end of
 * the series and reach the others with arrow keys, drags or the viewer's buttons. The helpers
 * share one `page` and recognise the present file by the name in the viewer's header. Failures
 * come from two places: `page.route` stops requests inside the browser, and
 * `sandbox.control.fault` delays or fails them on the sandbox's side.
 */
import { readFile } from 'node:fs/promises';
import { expectSoon } from './support/expectSoon';
import { beginWith, customerSendsFiles, openConversation, page, sandbox, stage } from './support/inbox';
import { press } from './support/screen';

/**
 * The order is what the tests navigate by: from the last name, each step to an older file goes one
 * place towards the front, so two steps lead from `Kueche.png` to `Angebot.pdf`.
 */
const FILES = ['Archiv.zip', 'Angebot.pdf', 'Werkstatt.mp4', 'Kueche.png'];
const DOWNLOAD = 'GET /files/*?*headerContentDisposition=attachment*';

beginWith(() => openConversation(customerSendsFiles(FILES).id));
beforeEach(async () => {
  await page.getByRole('button', { name: 'Kueche.png' }).last().click();
  await untilShown('Kueche.png');
});

const isOpen = () => page.getByRole('button', { name: 'Close', exact: true }).isVisible();

/**
 * Presses a control of the viewer. A tap on the picture shows or hides the controls. They also disappear by themselves
 * after a while, even during a press.
 */
async function pressControl(name: string) {
  const control = page.getByRole('button', { name, exact: true });
  const isPressed = async () => {
    if (!(await control.isVisible())) {
      // After a shorter pause the browser would take this click and the last one for a double click, which zooms.
      await page.waitForTimeout(400);
      await page.mouse.click(195, 300);
    }
    // A click that fails within two seconds, for instance because the controls have just vanished,
    // becomes `false`. `expectSoon` then runs the whole attempt again, including the click that
    // brings the controls back.
    return control.click({ timeout: 2000 }).then(
      () => true,
      () => false,
    );
  };
  await expectSoon(isPressed, true);
}

/** The header, in which the button "Close" is, shows the name of the present file. */
const untilShown = (name: string) => page.locator('div:has(> [aria-label=Close])').getByText(name).waitFor();

async function goToPdf() {
  // Until this button is there, the viewer has no older file to go to and the keys would have no
  // effect.
  await page.getByRole('button', { name: 'Older file' }).waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await untilShown('Angebot.pdf');
}

async function drag(from: [x: number, y: number], to: [x: number, y: number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

test('the viewer leads from file to file and shows pictures, videos and PDFs', async () => {
  const width = async () => (await page.locator('img[src*="Kueche.png"]').last().boundingBox())?.width ?? 0;
  await expectSoon(width, 390);
  await page.mouse.dblclick(195, 350);
  await expectSoon(async () => (await width()) > 900, true);
  await drag([300, 300], [60, 300]);
  await untilShown('Kueche.png');
  // Back to the fitted width, since the next drag is meant to change the file and not to move an
  // enlarged picture.
  await page.mouse.dblclick(195, 350);
  await expectSoon(width, 390);

  await drag([60, 300], [340, 310]);
  await untilShown('Werkstatt.mp4');
  const film = page.locator('video').last();
  const getTime = () => film.evaluate((one) => (one as HTMLVideoElement).currentTime);
  expect(await getTime()).toBe(0);
  await pressControl('Play');
  await expectSoon(async () => (await getTime()) > 0.3, true);

  await page.keyboard.press('ArrowLeft');
  await untilShown('Angebot.pdf');
  // A new canvas is 300 pixels wide by default, so a larger width shows that the PDF's page has
  // been given its size.
  await page.waitForFunction(`[...document.querySelectorAll('canvas')].some((canvas) => canvas.width > 300)`);
  await pressControl('Older file');
  await page.getByText('Preview not available').waitFor();

  await page.keyboard.press('Escape');
  await expectSoon(isOpen, false);
  await page.getByRole('button', { name: 'Kueche.png' }).last().click();
  await untilShown('Kueche.png');
  await drag([200, 250], [205, 500]);
  await expectSoon(isOpen, false);
  expect(stage.errors).toEqual([]);
});

test('a video that could not be loaded is loaded again when the user comes back to it', async () => {
  // The open viewer may have loaded it already.
  await page.keyboard.press('Escape');
  await expectSoon(isOpen, false);
  await page.route('**/*.mp4*', (route) => route.abort());
  await page.getByRole('button', { name: 'Kueche.png' }).last().click();
  await page.getByRole('button', { name: 'Older file' }).waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.getByText('Preview not available').waitFor();
  await page.unroute('**/*.mp4*');
  // Leaving the video and coming back is what has to start the new attempt; the earlier failure
  // must not be kept.
  await page.keyboard.press('ArrowRight');
  await untilShown('Kueche.png');
  await page.keyboard.press('ArrowLeft');
  await untilShown('Werkstatt.mp4');
  await page.getByText('Preview not available').waitFor({ state: 'detached' });
});

test('a PDF stays sharp when the window is enlarged', async () => {
  await goToPdf();
  const sheet = page.locator('canvas').first();
  // `canvas.width` counts the pixels that are drawn, not the size on screen. A canvas that was
  // merely stretched would still report 390 in the window of 1200.
  const getPixels = () => sheet.evaluate((canvas) => (canvas as HTMLCanvasElement).width);
  await expectSoon(getPixels, 390);
  await page.setViewportSize({ width: 1200, height: 844 });
  await expectSoon(getPixels, 1200);
});

test('a PDF is reported as not available if the code that reads it cannot be loaded', async () => {
  await page.route('**/pdfWorker*', (route) => route.abort());
  await goToPdf();
  // With its name, because the next file has such a notice too.
  await page.locator(':text("Angebot.pdf") + :text("Preview not available")').waitFor();
});

test('a file that is opened before the others have loaded stays on screen, and they join it', async () => {
  await page.keyboard.press('Escape');
  await expectSoon(isOpen, false);
  sandbox.control.fault({ request: 'GET /v2/attachments', delay: 3000 });
  await page.reload();
  await page.getByRole('button', { name: 'Werkstatt.mp4' }).last().click();
  await untilShown('Werkstatt.mp4');
  const older = page.getByRole('button', { name: 'Older file' });
  // `isVisible` answers at once, so this checks the time in which the list of files is still held
  // back by the delay of three seconds.
  expect(await older.isVisible()).toBe(false);

  await older.waitFor();
  await untilShown('Werkstatt.mp4');
  await page.keyboard.press('ArrowRight');
  await untilShown('Kueche.png');
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await untilShown('Angebot.pdf');
});

test('saving a file shows the progress, can be cancelled, and reports a failure', async () => {
  const { control } = sandbox;
  const downloads: string[] = [];
  page.on('download', (download) => downloads.push(download.suggestedFilename()));

  // A minute is far longer than the test needs, so the download stays at 0% until it is cancelled.
  control.fault({ request: DOWNLOAD, delay: 60_000 });
  await pressControl('Save');
  await page.getByText('0%', { exact: true }).waitFor();
  await press('Cancel');
  await page.getByText('Downloading...').waitFor({ state: 'detached' });

  control.fault({ request: DOWNLOAD, status: 500 });
  await pressControl('Save');
  const retry = page.getByRole('button', { name: /again|retry/i });
  await retry.waitFor();
  expect(await page.getByText('Saved').count()).toBe(0);
  expect(downloads).toEqual([]);

  const saved = page.waitForEvent('download');
  await retry.click();
  const download = await saved;
  await page.getByText('Saved').waitFor();
  expect(downloads).toEqual(['Kueche.png']);
  const bytes = await readFile(await download.path());
  // A PNG file begins with one byte followed by the letters P, N and G, which are bytes 1 to 3. So
  // the content is checked, not just the name.
  expect(bytes.subarray(1, 4).toString()).toBe('PNG');
  await untilShown('Kueche.png');
});

test('after a long download the app asks for a second press, without which browsers refuse to share', async () => {
  // Replaces the browser's sharing with a recorder and reports that no press is in effect any
  // more, which is the state after a long download.
  await page.evaluate(`{
    window.shared = [];
    navigator.canShare = () => true;
    navigator.share = async ({ files }) => { window.shared.push(files[0].name); };
    Object.defineProperty(navigator, 'userActivation', { value: { isActive: false } });
  }`);
  await pressControl('Share');
  const question = page.getByRole('alertdialog', { name: 'Kueche.png' });
  await question.waitFor();
  expect(await page.evaluate('shared')).toEqual([]);
  await question.getByRole('button', { name: 'Share' }).click();
  await expectSoon(() => page.evaluate('shared'), ['Kueche.png']);
});

test('if a file cannot be downloaded for sharing, the user can try again', async () => {
  await page.evaluate('navigator.canShare = () => true');
  // Nine failures in a row also cover attempts that the app might repeat before it asks the user.
  sandbox.control.fault({ request: 'GET /files/*', status: 500, times: 9 });
  await pressControl('Share');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Try again' }).waitFor();
});
