import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { feelAllLayers, type Wanted, watchPaint } from './inPage';

const SLOWDOWN = 4;

/** Makes the page as slow as a phone of the middle range. */
export async function slowDown(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return devtools;
}

export const waitForPaint = async (page: Page) => {
  await page.waitForFunction(() => globalThis.marks.painted, undefined, { polling: 200 });
  return page.evaluate(() => globalThis.marks);
};

/** Opens the address in a page that has nothing cached. `time`: from the first byte asked for to the wanted paint. */
export async function measureStart(page: Page, address: string, wanted: Wanted) {
  await slowDown(page);
  await page.addInitScript(feelAllLayers);
  await page.addInitScript(watchPaint, wanted);
  await page.goto(address, { waitUntil: 'commit' });
  const { painted: time } = await waitForPaint(page);
  const scripts = await page.evaluate((end) => {
    document.adoptedStyleSheets = [];
    const entries = performance.getEntriesByType('resource').filter((entry) => entry.startTime + entry.duration <= end);
    return entries.map((entry) => new URL(entry.name).pathname).filter((path) => path.endsWith('.js'));
  }, time);
  return { time, scripts };
}

/** What these scripts of a build weigh as a server sends them, in kB. */
export async function weigh(folder: string, scripts: string[]) {
  const files = await Promise.all([...new Set(scripts)].map((path) => readFile(join(folder, path))));
  return files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000;
}
