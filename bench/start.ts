import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { feelAllLayers, type Wanted, watchPaint } from './inPage';

const SLOWDOWN = 4;

/** Makes the page as slow as a mid-range phone. */
export async function slowDown(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return devtools;
}

export const waitForPaint = async (page: Page) => {
  await page.waitForFunction(() => globalThis.marks.painted, undefined, { polling: 200 });
  return page.evaluate(() => globalThis.marks);
};

/**
 * Waits until the code of the other screens has loaded. The app begins with that some seconds after its start, so the
 * page counts as ready when it has requested nothing for longer.
 */
export async function waitForPreloading(page: Page) {
  let last = performance.now();
  page.on('request', () => {
    last = performance.now();
  });
  while (performance.now() - last < 3000) await wait(100);
}

/** Opens the address in a page without cached files. Returns the time until the wanted element is visible. */
export async function measureStart(page: Page, address: string, wanted: Wanted) {
  await slowDown(page);
  await page.addInitScript(feelAllLayers);
  await page.addInitScript(watchPaint, wanted);
  await page.goto(address, { waitUntil: 'commit' });
  const { painted } = await waitForPaint(page);
  // Remove the style of `feelAllLayers`: with it, later presses would hit layers that ignore touches.
  await page.evaluate(() => {
    document.adoptedStyleSheets = [];
  });
  return painted;
}

/**
 * The compressed size, in kB, of the scripts in the page and of the texts, which the first screen of a build waits for.
 */
export async function weighFirstScripts(folder: string) {
  const html = await readFile(join(folder, 'index.html'), 'utf8');
  const named = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, path = '']) => path);
  const scripts = '_expo/static/js/web';
  const english = (await readdir(join(folder, scripts))).filter((name) => name.startsWith('en-'));
  const read = (paths: string[]) => Promise.all(paths.map((path) => readFile(join(folder, path), 'utf8')));
  // The English words for emoji are in a file of the same name, which loads with the emoji picker.
  const texts = (await read(english.map((name) => join(scripts, name)))).filter((code) => !code.includes('grinning'));
  return [...(await read(named)), ...texts].reduce((sum, code) => sum + gzipSync(code).length, 0) / 1000;
}
