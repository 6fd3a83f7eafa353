import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { ensureInstalled } from './support/install.mjs';
import { root, toolEnvironment } from './support/paths.mjs';
import { takePort, untilAnswered } from './support/ports.mjs';
import { stop } from './support/stop.mjs';

const phone = process.argv.includes('--phone');
const isWindows = process.platform === 'win32';

const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((entry) => entry?.family === 'IPv4' && !entry.internal)?.address;

ensureInstalled();
const settingsFile = join(root, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);
// Node 20 cannot load TypeScript itself, and before the installation there is no tsx.
const { tsImport } = await import('tsx/esm/api');
const { REQUIRED_SETTINGS } = await tsImport('../src/platform/settingNames.ts', import.meta.url);
// If any setting names a platform, use none of the sandbox's addresses. The app then tells which settings are missing.
const platform =
  process.env.CORVALINE_PLATFORM_ORIGIN ||
  process.env.RAW_API_URL ||
  (REQUIRED_SETTINGS.some((name) => process.env[name]) && 'the platform in your settings');

const appPort = await takePort('APP_PORT', 8081);
const sandboxPort = platform ? undefined : await takePort('SANDBOX_PORT', 4010);
const host = phone ? ownAddress() : '127.0.0.1';
if (!host) stop('This computer is in no network that a phone could reach.');
const environment = toolEnvironment(
  sandboxPort && {
    SANDBOX_PORT: String(sandboxPort),
    SANDBOX_HOST: phone ? '0.0.0.0' : '127.0.0.1',
    SANDBOX_LIVELY: '1',
    CORVALINE_PLATFORM_ORIGIN: `http://${host}:${sandboxPort}`,
    // Switch on drafts on the platform, which real ones enable for single customers.
    ...(!process.env.FEATURE_FLAGS && { FEATURE_FLAGS: 'ma-drafts-tab,ma-persist-draft,ma-draft-controller' }),
    // In the browser the picker then shows sample GIFs. Phones use the real service, which needs a real key.
    ...(!phone && !process.env.GIPHY_API_KEY && { GIPHY_API_KEY: 'samples' }),
  },
);

/** Ends a child and all processes that it has started. */
function endTree({ pid }) {
  if (isWindows) {
    spawnSync('taskkill', ['/pid', String(pid), '/t', '/f']);
    return;
  }
  try {
    // Outside of Windows each child has its own process group.
    process.kill(-pid, 'SIGTERM');
  } catch {
    // It has already ended.
  }
}

const children = [];
let ending = false;
function end(status) {
  if (ending) return;
  ending = true;
  children.forEach(endTree);
  process.exit(status);
}

function start(name, port, command, args) {
  const child = spawn(command, args, {
    cwd: root,
    env: environment,
    // Without a terminal, Expo shows neither its menu nor a QR code, which would not work here.
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: !isWindows,
    // On Windows the tools are scripts, which only a shell can run.
    shell: isWindows,
  });
  child.stdout.pipe(process.stdout);
  child.on('error', (error) => {
    console.error(`\n${name} could not be started: ${error.message}`);
    end(1);
  });
  child.on('exit', (status) => {
    if (!ending) console.error(`\n${name} has ended.`);
    end(status ?? 1);
  });
  children.push(child);
  return untilAnswered(port);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0));

await Promise.all([
  sandboxPort && start('The sandbox', sandboxPort, 'tsx', ['sandbox/main.ts']),
  start('The app server', appPort, 'expo', ['start', '--port', String(appPort), phone ? '--lan' : '--localhost']),
]);
console.log(`
  Corvaline is running.

  In the browser   http://localhost:${appPort}   (the first page takes a moment)
  Sign in          ${platform ? `press "Log in": the app talks to ${platform}` : 'press "Log in", then choose one of the demo people'}
  On a phone       ${phone ? `open the development build and enter http://${host}:${appPort}` : 'npm start -- --phone, with the development build that the README tells how to make'}
  Stop             Ctrl-C
`);
