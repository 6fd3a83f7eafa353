import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './paths.mjs';
import { stop } from './stop.mjs';

const marker = join(root, 'node_modules', '.installed');
const lockHash = () =>
  createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
const isInstalled = () => existsSync(marker) && readFileSync(marker, 'utf8') === lockHash();

const npm = (...args) =>
  spawnSync('npm', [...args, '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'pipe'],
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });

/** Check this first, because without a network the installation itself would try for ten minutes. */
function isOffline() {
  const { stderr } = npm('ping', '--fetch-retries=1', '--fetch-retry-mintimeout=1000', '--fetch-timeout=10000');
  return /ECONNREFUSED|ECONNRESET|ENETUNREACH|EHOSTUNREACH|ENOTFOUND|EAI_AGAIN|TIMEDOUT|TIMEOUT/.test(stderr);
}

/** Installs the packages if they are missing or older than the lock file. */
export function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  // Older versions lack the function that reads the file `.env`.
  if (major < 20 || (major === 20 && minor < 12))
    stop(`Node.js ${process.versions.node} is too old: install version 20.12 or later from https://nodejs.org.`);
  if (isInstalled()) return;
  console.log('Installing the packages (once, about a minute) …');
  // If the packages were installed before, npm has them in its cache.
  const offline = isOffline() ? ['--offline'] : [];
  const { status, stderr } = npm('ci', '--no-audit', '--no-fund', ...offline);
  if (status !== 0) {
    if (offline.length)
      stop('The packages could not be installed without a network: connect, then run the command again.');
    stop(`${stderr}\nThe packages could not be installed: npm says above why.`);
  }
  writeFileSync(marker, lockHash());
}
