import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './run.mjs';

const PART_SIZE = 550_000;

/** Tells the browser to compile the whole file while it arrives, not each function when it is first called. */
const EAGER = '//# allFunctionsCalledOnLoad\n';

/**
 * The first script in parts, which the browser compiles side by side and in advance. A slow phone starts in two thirds
 * of the time.
 */
async function divideFirstScript(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const page = join(folder, 'index.html');
  const name = (await readdir(scripts)).find((each) => /^index-.*\.js$/.test(each));
  const code = await readFile(join(scripts, name), 'utf8');

  const parts = [''];
  // Each module begins a line. The last lines run the app, once all parts are there.
  for (const piece of code.split(/^(?=__d\()/m)) {
    if (parts.at(-1).length + piece.length > PART_SIZE && parts.at(-1)) parts.push('');
    parts[parts.length - 1] += piece;
  }
  const names = parts.map((_, index) => name.replace('.js', `-${index + 1}.js`));
  await Promise.all(parts.map((part, index) => writeFile(join(scripts, names[index]), EAGER + part)));
  await rm(join(scripts, name));

  const html = await readFile(page, 'utf8');
  const tag = html.match(/<script[^>]*\/index-[^>]*><\/script>/)[0];
  await writeFile(page, html.replace(tag, names.map((part) => tag.replace(name, part)).join('')));
}

/** The first script names every other one, some dozen times: half a hash tells them apart as well. */
async function shortenNames(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const names = (await readdir(scripts)).filter((name) => name.endsWith('.js'));
  const short = new Map(
    names.map((name) => [
      name,
      name.replace(/^__shared-[0-9a-f]{16}-/, 'shared-').replace(/-([0-9a-f]{10})[0-9a-f]{22}\.js$/, '-$1.js'),
    ]),
  );
  const rewrite = async (from, to) => {
    const text = await readFile(from, 'utf8');
    await rm(from);
    await writeFile(
      to,
      text.replace(/[\w.-]+\.js\b/g, (name) => short.get(name) ?? name),
    );
  };
  await rewrite(join(folder, 'index.html'), join(folder, 'index.html'));
  for (const name of names) await rewrite(join(scripts, name), join(scripts, short.get(name)));
}

/** Builds an app for the browser as it is published. */
export async function exportWeb(folder, project = '.') {
  const status = await run('expo', ['export', '--platform', 'web', '--output-dir', folder, project], {
    CI: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
    // These bindings are for modules that import each other in a circle. There are none, in the packages neither.
    EXPO_UNSTABLE_LIVE_BINDINGS: '0',
  });
  if (status === 0) {
    await shortenNames(folder);
    await divideFirstScript(folder);
  }
  return status;
}
