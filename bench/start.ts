import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { feelAllLayers, type Wanted, watchPaint } from './inPage';

export const SLOWDOWN = 4;

/** Makes the page as slow as a phone of the middle range. Call it before anything loads there. */
export async function slowDown(page: Page) {
  // The compiler wraps the functions that are sent to the page into this one.
  await page.addInitScript('globalThis.__name = (value) => value');
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

export type Start = {
  /** From the first byte asked for to the wanted element on the glass, in ms. */
  time: number;
  /** The paths of the scripts that were there by then. */
  scripts: string[];
};

/** Opens the address in a page that has nothing cached. */
export async function measureStart(page: Page, address: string, wanted: Wanted): Promise<Start> {
  await slowDown(page);
  await page.addInitScript(feelAllLayers);
  await page.addInitScript(watchPaint, wanted);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => globalThis.marks?.painted, undefined, { polling: 200 });
  return page.evaluate(() => {
    const time = globalThis.marks.painted;
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => new URL(entry.name).pathname.endsWith('.js') && entry.startTime + entry.duration <= time)
      .map((entry) => new URL(entry.name).pathname);
    return { time, scripts };
  });
}

/** What these scripts of a build weigh as a server sends them, in kB. */
export async function weigh(folder: string, scripts: string[]) {
  const files = await Promise.all([...new Set(scripts)].map((path) => readFile(join(folder, path))));
  return files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000;
}
