import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './support/browser.mjs';
import { exportWeb } from './support/exportWeb.mjs';
import { ensureInstalled } from './support/install.mjs';
import { run } from './support/run.mjs';

ensureInstalled();

/** `npm test reviews` runs only the tests with this word in their path. */
const words = process.argv.slice(2);
const chosen = words.length > 0 ? ['--passWithNoTests', '--', ...words] : [];

const folder = mkdtempSync(join(tmpdir(), 'corvaline-tests-'));
const total = { passed: 0, failed: 0 };

/** Runs a step that is not a test itself. Only its failure is part of the result. */
async function step(name, work) {
  console.log(`\n— ${name}`);
  const status = await work();
  if (status !== 0) {
    total.failed += 1;
    console.error(`${name}: failed`);
  }
  return status === 0;
}

async function jest(name, args, environment) {
  console.log(`\n— ${name}`);
  const report = join(folder, `${name.replaceAll(' ', '-')}.json`);
  const status = await run('jest', [...args, '--json', '--outputFile', report, ...chosen], environment);
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(report, 'utf8'));
    total.passed += numPassedTests;
    total.failed += numFailedTests + numRuntimeErrorTestSuites;
    if (status !== 0 && numFailedTests + numRuntimeErrorTestSuites === 0) total.failed += 1;
  } catch (error) {
    total.failed += 1;
    console.error(`${name}: no result (${error.message})`);
  }
}

await Promise.all([
  step('Types', () => run('tsc', ['--noEmit'])),
  step('Lint', () => run('biome', ['check', '--error-on-warnings', '.'])),
]);
await jest('Unit tests', ['--selectProjects', 'app', 'sandbox', 'ios', 'android', '--silent']);

const browser = ensureBrowser();
if (!browser) {
  total.failed += 1;
  console.error('\nNo browser for the end-to-end tests: install Chromium or Chrome, or name it in CHROMIUM_PATH.');
} else if (await step('Browser build', () => exportWeb(join(folder, 'web')))) {
  // Only half as many workers as processors, because each one also runs a browser and a sandbox.
  await jest('End-to-end tests', ['--selectProjects', 'e2e', '--maxWorkers', '50%'], {
    CHROMIUM_PATH: browser,
    CORVALINE_WEB_BUILD: join(folder, 'web'),
  });
}

rmSync(folder, { recursive: true, force: true });
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 || total.passed === 0 ? 1 : 0);
