import { spawn } from 'node:child_process';
import { connect, createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { setTimeout as sleep } from 'node:timers/promises';
import { ensureInstalled } from './support/install.mjs';
import { root, toolEnvironment } from './support/paths.mjs';
import { stop } from './support/stop.mjs';

const phone = process.argv.includes('--phone');

function readPort(variable, usual) {
  const port = Number(process.env[variable] || usual);
  if (Number.isInteger(port) && port > 0 && port < 65_536) return port;
  return stop(`${variable} is no port number: set it to one between 1 and 65535, or to nothing for ${usual}.`);
}

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

async function untilAnswered(port) {
  const isAnswered = () =>
    new Promise((resolve) => {
      const probe = connect({ port, host: 'localhost' }, () => resolve(true));
      probe.once('error', () => resolve(false));
      probe.once('connect', () => probe.end());
    });
  while (!(await isAnswered())) await sleep(200);
}

const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((entry) => entry?.family === 'IPv4' && !entry.internal)?.address;

ensureInstalled();
const appPort = readPort('APP_PORT', 8081);
const sandboxPort = readPort('SANDBOX_PORT', 4010);
for (const [port, variable] of [
  [appPort, 'APP_PORT'],
  [sandboxPort, 'SANDBOX_PORT'],
])
  if (!(await isFree(port)))
    stop(`Port ${port} is in use: end the program that uses it, or set ${variable} to another port.`);

const host = phone ? ownAddress() : '127.0.0.1';
if (!host) stop('This computer is in no network that a phone could reach.');
const environment = toolEnvironment({
  SANDBOX_PORT: String(sandboxPort),
  SANDBOX_HOST: phone ? '0.0.0.0' : '127.0.0.1',
  SANDBOX_LIVELY: '1',
  CORVALINE_PLATFORM_ORIGIN: `http://${host}:${sandboxPort}`,
});

const children = [];
let ending = false;
function end(status) {
  if (ending) return;
  ending = true;
  // Each child leads a process group, so that what it started ends with it.
  for (const child of children)
    try {
      process.kill(-child.pid, 'SIGTERM');
    } catch {
      // It has ended by itself.
    }
  process.exit(status);
}

function start(name, command, args) {
  const child = spawn(command, args, {
    cwd: root,
    env: environment,
    // Without a terminal of its own Expo draws no menu and no QR code, which would be of no use here.
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  });
  child.stdout.pipe(process.stdout);
  child.on('exit', (status) => {
    if (!ending) console.error(`\n${name} has ended.`);
    end(status ?? 1);
  });
  children.push(child);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0));

start('The sandbox', 'tsx', ['sandbox/main.ts']);
start('The app server', 'expo', ['start', '--port', String(appPort), phone ? '--lan' : '--localhost']);

await Promise.all([untilAnswered(appPort), untilAnswered(sandboxPort)]);
console.log(`
  Corvaline is running.

  In the browser   http://localhost:${appPort}   (the first page takes a moment)
  Sign in          press "Log in", then choose one of the demo people
  On a phone       ${phone ? `open the development build and enter http://${host}:${appPort}` : 'npm start -- --phone, with the development build that the README tells how to make'}
  Stop             Ctrl-C
`);
