import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './support/browser.mjs';
import { exportWeb } from './support/exportWeb.mjs';
import { ensureInstalled } from './support/install.mjs';
import { run } from './support/run.mjs';
import { stop } from './support/stop.mjs';

// How fast the app is in a browser on a slow phone, beside a bare list that is built with the same tools.
ensureInstalled();
const browser = ensureBrowser();
if (!browser) stop('No browser to measure in: install Chromium or Chrome, or name it in CHROMIUM_PATH.');

const folder = mkdtempSync(join(tmpdir(), 'corvaline-bench-'));
const builds = { CORVALINE_WEB_BUILD: join(folder, 'app'), BARE_WEB_BUILD: join(folder, 'bare') };
let status = await exportWeb(builds.CORVALINE_WEB_BUILD);
if (status === 0) status = await exportWeb(builds.BARE_WEB_BUILD, 'bench/bare');
if (status === 0) status = await run('tsx', ['bench/run.ts'], { CHROMIUM_PATH: browser, ...builds });
rmSync(folder, { recursive: true, force: true });
process.exit(status);
