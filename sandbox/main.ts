/*
 * Runs the sandbox as a process of its own, set up from environment variables, until SIGINT or
 * SIGTERM stops it. A value that cannot be used ends the process with one line on stderr before
 * the server starts.
 */
import { startSandbox } from './startSandbox';

const { SANDBOX_HOST, SANDBOX_PASSWORD, SANDBOX_LIVELY } = process.env;

/**
 * The return type never lets TypeScript narrow after a call, so readSize returns just the two
 * allowed words.
 */
function fail(line: string): never {
  console.error(line);
  process.exit(1);
}

function readNumber(name: string, most: number): number | undefined {
  const text = process.env[name];
  if (!text) return undefined;
  // Only digits pass, so -1, 1.5 and 1e3 are refused, while 0 is accepted.
  if (!/^\d+$/.test(text) || Number(text) > most) fail(`${name} "${text}" is no whole number up to ${most}.`);
  return Number(text);
}

function readSize() {
  const size = process.env.SANDBOX_SIZE || 'normal';
  if (size !== 'normal' && size !== 'large') fail(`SANDBOX_SIZE "${size}" is neither "normal" nor "large".`);
  return size;
}

/**
 * Read outside of main, because the catch at the end names the port too.
 */
const port = readNumber('SANDBOX_PORT', 65_535) ?? 4010;

async function main() {
  const { origin, stop } = await startSandbox({
    port,
    // An empty variable counts as not set. As a host it would let in the whole network.
    host: SANDBOX_HOST || undefined,
    password: SANDBOX_PASSWORD || undefined,
    size: readSize(),
    tokenSeconds: readNumber('SANDBOX_TOKEN_SECONDS', 1_000_000),
    lively: SANDBOX_LIVELY === '1',
    report: (line) => console.warn(line),
  });
  console.log(`The sandbox is ready at ${origin}`);
  // With once, a second signal of the same kind finds no listener and ends the process even if
  // stop hangs.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => stop().then(() => process.exit(0)));
}

main().catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  fail(`Port ${port} is in use. Stop what runs there, or choose another one with SANDBOX_PORT.`);
});
