import type { Page } from 'playwright-core';
import { comeBack } from '../e2e/support/comeBack';
import { serveBuild } from '../e2e/support/serveBuild';
import { type Stage, signIn, startStage } from '../e2e/support/stage';
import { watchRedraws } from '../e2e/support/watchRedraws';
import { measureFlood } from './flood';
import { followMiddle, timeFrames, watchPaint } from './inPage';
import { print, type Result } from './print';
import { measureStart, slowDown, waitForPaint, waitForPreloading, weighFirstScripts } from './start';

const APP = process.env.CORVALINE_WEB_BUILD ?? 'dist';
const BARE = process.env.BARE_WEB_BUILD ?? 'dist-bare';
const ROUNDS = Number(process.env.BENCH_ROUNDS ?? 9);

const WORKSPACE = 'Tannhof Möbel';
/** The number of conversations in the list that is scrolled. */
const LISTED = 10_000;
const CONVERSATIONS = 'GET /v6/conversations';
const NEWEST = 'Can you still read this?';
const ARRIVING = 'One more question, please.';

const cells = '[data-testid=CONVERSATION_CELL]';
const skeleton = '[data-testid=CONVERSATIONS_TAB_VIEW] [role=progressbar]';
const message = { selector: `[dir=auto]:not(${cells} *)`, text: NEWEST };

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

/** The median of three runs: a single pause of the machine would otherwise decide. */
async function repeat(measure: () => Promise<number>) {
  const values: number[] = [];
  for (let round = 0; round < 3; round += 1) values.push(await measure());
  return median(values);
}

function getWorkspace({ sandbox }: Stage) {
  const workspace = [...sandbox.control.world.workspaces.values()].find(({ name }) => name === WORKSPACE);
  if (!workspace) throw new Error(`There is no workspace "${WORKSPACE}"`);
  return workspace;
}

/** Makes the list of open conversations long, and moves the conversation with the most entries to its top. */
function prepareWorld(stage: Stage) {
  const { sandbox } = stage;
  const workspace = getWorkspace(stage);
  const records = [...workspace.conversations.values()];
  let open = records.filter(({ status }) => status === 'OPEN').length;
  // More than are listed, because the user cannot see those in some inboxes.
  for (const record of records)
    if (record.status === 'DONE' && open < LISTED * 1.2) {
      record.status = 'OPEN';
      open += 1;
    }
  const [conversationId = ''] = [...workspace.timelines].reduce((a, b) => (b[1].length > a[1].length ? b : a));
  sandbox.control.customerWrites({ conversationId, text: NEWEST });
  return conversationId;
}

async function run() {
  const stage = await startStage({ size: 'large', tokenSeconds: 3600 });
  const bare = await serveBuild(BARE, {});
  const conversationId = prepareWorld(stage);

  const first = await stage.open();
  await signIn(first, 'Jana Petersen');
  await first.getByRole('button', { name: WORKSPACE }).click();
  await first.locator(cells).first().waitFor();
  let session = await first.context().storageState();
  const address = new URL('/', first.url()).href;
  await first.context().close();

  /** Opens a page without cached files, with the given session if there is one. */
  async function openPage(storageState?: typeof session): Promise<Page> {
    const context = await stage.browser.newContext({
      viewport: { width: 390, height: 844 },
      locale: 'en-US',
      storageState,
    });
    // tsx adds calls of `__name` to the functions that are sent to the page.
    await context.addInitScript('globalThis.__name = (value) => value');
    return context.newPage();
  }

  const ratios = { start: [] as number[], conversation: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    const other = await openPage();
    const plain = await measureStart(other, bare.origin, { selector: '[data-testid=ROW]' });
    await other.context().close();

    const page = await openPage(session);
    stage.sandbox.control.fault({ request: CONVERSATIONS, delay: 2500 });
    const start = await measureStart(page, address, { selector: skeleton });
    ratios.start.push(start / plain);

    await page.locator(cells).first().waitFor();
    await waitForPreloading(page);
    await page.evaluate(watchPaint, message);
    await page.locator(cells).first().click();
    const { pressed, painted } = await waitForPaint(page);
    ratios.conversation.push((painted - pressed) / plain);
    // Each start uses up the refresh token. The next one would be delayed by a refusal, so it gets the new token.
    session = await page.context().storageState();
    await page.context().close();
  }

  const results: Result[] = [
    { name: 'Start to the skeleton rows', value: median(ratios.start), limit: 2.2, unit: '× bare' },
    {
      name: 'First JavaScript, compressed',
      value: (await weighFirstScripts(APP)) / (await weighFirstScripts(BARE)),
      limit: 3,
      unit: '× bare',
    },
    { name: 'Opening 2,000 entries', value: median(ratios.conversation), limit: 2, unit: '× bare' },
    {
      name: `Late frames, scrolling ${LISTED.toLocaleString('en')} rows`,
      value: await repeat(async () =>
        measureScrolling(await openPage(session), address, await openPage(), bare.origin),
      ),
      limit: 1 / 3,
      unit: 'of all',
    },
  ];

  const page = await openPage(session);
  await page.addInitScript(watchRedraws, '[data-testid=COMPOSER]');
  await page.goto(`${address}inbox/${conversationId}`);
  await page.getByText(NEWEST, { exact: true }).filter({ visible: true }).first().waitFor();
  await waitForPreloading(page);
  results.push({
    name: 'Drawn anew outside the composer by a key',
    value: await countRedraws(page),
    limit: 0,
    unit: 'pieces',
  });

  await page.mouse.move(200, 400);
  for (let turn = 0; turn < 8; turn += 1) {
    await page.mouse.wheel(0, -300);
    await page.waitForTimeout(150);
  }
  await page.waitForTimeout(1500);
  const moving = page.evaluate(followMiddle, 8000);
  stage.sandbox.control.customerWrites({ conversationId, text: ARRIVING });
  // The app loads new messages when the user returns, even without a live connection.
  await comeBack(page);
  results.push({ name: 'A message arrives: the row read moves', value: await moving, limit: 2, unit: 'px' });
  await page.getByTestId('SCROLL_TO_END').click();
  await page.getByText(ARRIVING, { exact: true }).filter({ visible: true }).first().waitFor();

  results.push({
    name: 'Longest pause, 100 live events a second',
    value: await repeat(async () => measureFlood(await openPage(session), address, stage, getWorkspace(stage))),
    limit: 100,
    unit: 'ms',
  });

  await stage.stop();
  bare.stop();
  return results;
}

/** The lengths of all frames while the list is scrolled up and down, at three and a half screens per second. */
async function scroll(page: Page) {
  const devtools = await slowDown(page);
  const frames: number[] = [];
  for (const distance of [-7500, -7500, 7500, -7500, 7500]) {
    const timing = page.evaluate(timeFrames, 2500);
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance: distance,
      speed: 3000,
      gestureSourceType: 'mouse',
    });
    frames.push(...(await timing));
  }
  return frames;
}

/**
 * The share of late frames. A frame is late if it takes more than one and a half times as long as the median frame of
 * the bare list on the same machine. The app's list has loaded all its rows, as after a day of work.
 */
async function measureScrolling(page: Page, address: string, other: Page, bareAddress: string) {
  let count = 0;
  await page.route('**/v6/conversations?*', async (route) => {
    const url = new URL(route.request().url());
    url.searchParams.set('size', `${LISTED}`);
    const response = await route.fetch({ url: url.href });
    count = (await response.json()).items.length;
    await route.fulfill({ response });
  });
  await page.goto(address);
  await page.locator(cells).first().waitFor({ timeout: 60_000 });
  if (count < LISTED) throw new Error(`The list holds only ${count} conversations`);
  await waitForPreloading(page);

  const frames = await scroll(page);
  await page.context().close();

  await other.goto(bareAddress);
  await other.getByTestId('ROW').first().waitFor();
  const usual = median(await scroll(other));
  await other.context().close();
  return frames.filter((length) => length > usual * 1.5).length / frames.length;
}

async function countRedraws(page: Page) {
  await page.getByTestId('COMPOSER').getByRole('textbox').click();
  // The first letter replaces the button for voice messages by the send button, which is a wanted render.
  await page.keyboard.type('He');
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    globalThis.redrawn = [];
  });
  await page.keyboard.type('l');
  await page.waitForTimeout(500);
  const redrawn = await page.evaluate(() => globalThis.redrawn);
  if (redrawn.length) console.log('Rendered again after a key press:', [...new Set(redrawn)].join(' | '));
  return redrawn.length;
}

run().then(
  (results) => process.exit(print(results) ? 0 : 1),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
