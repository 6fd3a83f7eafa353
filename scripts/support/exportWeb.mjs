import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './run.mjs';

/**
 * Tells the browser that the first script is needed whole: it then compiles it while it arrives, instead of each function
 * when it is first called. That saves a quarter of a start on a slow phone. Browsers that do not know the line skip it.
 */
async function hintAtFirstScript(folder) {
  const scripts = join(folder, '_expo', 'static', 'js', 'web');
  const first = (await readdir(scripts)).filter((name) => /^index-.*\.js$/.test(name));
  for (const name of first) {
    const file = join(scripts, name);
    await writeFile(file, `//# allFunctionsCalledOnLoad\n${await readFile(file, 'utf8')}`);
  }
}

/** Builds an app for the browser as it would be published. */
export async function exportWeb(folder, project = '.') {
  const status = await run('expo', ['export', '--platform', 'web', '--output-dir', folder, project], {
    CI: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
    // No module of the app or its packages imports itself in a circle, which is what these bindings are for.
    EXPO_UNSTABLE_LIVE_BINDINGS: '0',
  });
  if (status === 0) await hintAtFirstScript(folder);
  return status;
}
