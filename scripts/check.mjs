import { ensureInstalled } from './support/install.mjs';
import { run } from './support/run.mjs';

// A fast check during development: types, lint, and the tests for everything that has changed since the last commit.
ensureInstalled();
const results = await Promise.all([
  run('tsc', ['--noEmit']),
  run('biome', ['check', '--error-on-warnings', '.']),
  run('jest', ['--selectProjects', 'app', 'sandbox', '--onlyChanged', '--passWithNoTests', '--silent']),
]);
process.exit(results.some((status) => status !== 0) ? 1 : 0);
