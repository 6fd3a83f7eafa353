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

const NO_NETWORK = /ECONNREFUSED|ECONNRESET|ENETUNREACH|ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ERR_SOCKET_TIMEOUT/;
// npm waits minutes for a network that is not there.
const RETRIES = ['--fetch-retries=2', '--fetch-retry-mintimeout=1000', '--fetch-retry-maxtimeout=5000'];

/** Installs the packages when they are missing or older than the lock file. */
export function ensureInstalled() {
  const [major] = process.versions.node.split('.').map(Number);
  if (major < 20)
    stop(`Node.js ${process.versions.node} is too old: install version 20 or later from https://nodejs.org.`);
  if (isInstalled()) return;
  console.log('Installing the packages (once, about a minute) …');
  const { status, stderr } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error', ...RETRIES], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'pipe'],
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    if (!NO_NETWORK.test(stderr)) console.error(stderr);
    stop('The packages could not be installed: check the network connection, then run the command again.');
  }
  writeFileSync(marker, lockHash());
}
