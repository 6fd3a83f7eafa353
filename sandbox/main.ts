import { startSandbox } from './startSandbox';

const {
  SANDBOX_PORT = '4010',
  SANDBOX_HOST,
  SANDBOX_PASSWORD,
  SANDBOX_SIZE,
  SANDBOX_TOKEN_SECONDS,
  SANDBOX_LIVELY,
} = process.env;

function fail(line: string): never {
  console.error(line);
  process.exit(1);
}

async function main() {
  const port = Number(SANDBOX_PORT);
  if (!/^\d+$/.test(SANDBOX_PORT) || port > 65535) fail(`SANDBOX_PORT "${SANDBOX_PORT}" is no port number.`);
  const { origin, stop } = await startSandbox({
    port,
    host: SANDBOX_HOST,
    password: SANDBOX_PASSWORD,
    size: SANDBOX_SIZE === 'large' ? 'large' : 'normal',
    tokenSeconds: Number(SANDBOX_TOKEN_SECONDS) || undefined,
    lively: SANDBOX_LIVELY === '1',
    report: (line) => console.warn(line),
  });
  console.log(`The sandbox is ready at ${origin}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => stop().then(() => process.exit(0)));
}

main().catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  fail(`Port ${SANDBOX_PORT} is in use. Stop what runs there, or choose another one with SANDBOX_PORT.`);
});
