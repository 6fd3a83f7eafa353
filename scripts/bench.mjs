import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './support/browser.mjs';
import { exportWeb } from './support/exportWeb.mjs';
import { ensureInstalled } from './support/install.mjs';
import { run } from './support/run.mjs';
import { stop } from './support/stop.mjs';

// Measures how fast the app is in a browser on a slow phone, and how much code a phone evaluates before the first
// screen. Both are compared with a bare list that is built with the same tools.
ensureInstalled();
const browser = ensureBrowser();
if (!browser) stop('No browser to measure in: install Chromium or Chrome, or name it in CHROMIUM_PATH.');

const folder = mkdtempSync(join(tmpdir(), 'corvaline-bench-'));
const build = (name) => join(folder, name);

/** Exports JavaScript and not bytecode, because Node cannot run that. */
const exportPhone = (target, project = '.') =>
  run('expo', ['export', '--platform', 'android', '--no-bytecode', '--output-dir', target, project], { CI: '1' });

async function measure() {
  const builds = { CORVALINE_PHONE_BUILD: build('phone'), BARE_PHONE_BUILD: build('bare-phone') };
  const status = (await exportPhone(build('phone'))) || (await exportPhone(build('bare-phone'), 'bench/bare'));
  const ofPhone = status || (await run('tsx', ['bench/phone/run.ts'], builds));

  const pages = { CORVALINE_WEB_BUILD: build('app'), BARE_WEB_BUILD: build('bare') };
  const webStatus = (await exportWeb(build('app'))) || (await exportWeb(build('bare'), 'bench/bare'));
  return webStatus || (await run('tsx', ['bench/run.ts'], { CHROMIUM_PATH: browser, ...pages })) || ofPhone;
}

const status = await measure();
rmSync(folder, { recursive: true, force: true });
process.exit(status);
