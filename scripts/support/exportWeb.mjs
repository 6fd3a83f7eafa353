import { createHash } from 'node:crypto';
import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './run.mjs';

/** In characters. The greatest size of a part of the first script. */
const PART_SIZE = 550_000;
/** In characters. Shared files below this size are joined. */
const SMALL = 5000;

/** Tells the browser to compile the whole file while it is downloaded, and not each function at its first call. */
const EAGER = '//# allFunctionsCalledOnLoad\n';

/**
 * Divides the first script into parts, which the browser compiles in parallel.
 * This shortens the start on a slow phone by a third.
 */
async function divideFirstScript(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const page = join(folder, 'index.html');
  const name = (await readdir(scripts)).find((each) => /^index-.*\.js$/.test(each));
  const code = await readFile(join(scripts, name), 'utf8');

  const parts = [''];
  // Each module begins at the start of a line. The last lines start the app and are in the last part.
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

const hash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 10);

/**
 * Joins the small files with code that several screens share into one. Otherwise there are dozens of them, and the
 * first script contains their names for every screen that needs them. Also shortens the names of all files.
 */
async function joinSmallScripts(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const names = (await readdir(scripts)).filter((name) => name.endsWith('.js'));
  const files = await Promise.all(
    names.map(async (name) => ({ name, code: await readFile(join(scripts, name), 'utf8') })),
  );
  const small = files.filter(({ name, code }) => name.startsWith('__shared-') && code.length < SMALL);
  const others = files.filter((file) => !small.includes(file));
  const code = small.map((file) => file.code).join('\n');
  const together = `shared-${hash(code)}.js`;

  // Browsers cache files by their name. A file that contains the name of the joined file
  // changes together with it, so it needs a new name too.
  const shorten = (name) =>
    name
      .replace(/^__shared-[0-9a-f]{16}-/, 'shared-')
      .replace(/-([0-9a-f]{32})\.js$/, (_, own) => `-${hash(own + together)}.js`);
  const renamed = new Map([
    ...others.map(({ name }) => [name, shorten(name)]),
    ...small.map(({ name }) => [name, together]),
  ]);
  const rename = (text) =>
    text
      .replace(/[\w.-]+\.js\b/g, (name) => renamed.get(name) ?? name)
      // Remove duplicates from the lists of files that a screen needs, since several names have become one.
      .replace(/\[("\/_expo\/[^"]+\.js",?)+\]/g, (list) => JSON.stringify([...new Set(JSON.parse(list))]));

  await Promise.all(names.map((name) => rm(join(scripts, name))));
  await Promise.all(others.map((file) => writeFile(join(scripts, shorten(file.name)), rename(file.code))));
  if (small.length) await writeFile(join(scripts, together), rename(code));
  const page = join(folder, 'index.html');
  await writeFile(page, rename(await readFile(page, 'utf8')));
}

/** Builds an app for publishing it in the browser. */
export async function exportWeb(folder, project = '.') {
  const status = await run('expo', ['export', '--platform', 'web', '--output-dir', folder, project], {
    CI: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  });
  if (status === 0) {
    await joinSmallScripts(folder);
    await divideFirstScript(folder);
  }
  return status;
}
