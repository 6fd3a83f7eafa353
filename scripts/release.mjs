/*
 * Exports the app for each platform, then generates the native projects and looks for gaps in
 * them. The steps run one after another, and a failure in any of them is reported through `stop`.
 */
import { join } from 'node:path';
import { exportWeb } from './support/exportWeb.mjs';
import { findGaps } from './support/findGaps.mjs';
import { ensureInstalled } from './support/install.mjs';
import { root } from './support/paths.mjs';
import { run } from './support/run.mjs';
import { stop } from './support/stop.mjs';

// Builds all parts of a release that do not need the development tools of Apple or Android.
ensureInstalled();

const exportApp = (platform) =>
  run('expo', ['export', '--platform', platform, '--output-dir', `dist/${platform}`], { CI: '1' });

for (const platform of ['web', 'android', 'ios']) {
  console.log(`\n— Release bundle: ${platform}`);
  const status = await (platform === 'web' ? exportWeb(join(root, 'dist', 'web')) : exportApp(platform));
  if (status !== 0) stop(`The release bundle for ${platform} could not be built.`);
}

console.log('\n— Native projects');
/**
 * `--clean` deletes the native folders and generates them anew, so changes made there by hand are
 * lost.
 */
const status = await run('expo', ['prebuild', '--no-install', '--clean'], { CI: '1' });
if (status !== 0) stop('The native projects could not be generated.');
/**
 * A successful status does not prove the projects complete, so their content is checked as well.
 */
const gaps = findGaps(root);
if (gaps.length) stop(`The native projects are incomplete:\n${gaps.join('\n')}`);
