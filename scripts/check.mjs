import { ensureInstalled } from './support/install.mjs';
import { run } from './support/run.mjs';

// A fast check during development: types, lint, and the tests for everything that has changed since the last commit.
ensureInstalled();
const [types, lint, tests] = await Promise.all([
  run('tsc', ['--noEmit']),
  run('biome', ['check', '--error-on-warnings', '.']),
  run('jest', ['--selectProjects', 'app', 'sandbox', '--onlyChanged', '--passWithNoTests', '--silent']),
]);
if (lint !== 0)
  console.error('\n`npx biome check --write` mends the format, the order of imports and much of the rest.');
process.exit(types || lint || tests ? 1 : 0);
