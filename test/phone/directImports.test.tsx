import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { transformSync } from '@babel/core';

const folder = mkdtempSync(join(tmpdir(), 'direct-imports-'));
afterAll(() => rmSync(folder, { recursive: true }));

const FILES = {
  'quiet/package.json': '{ "name": "quiet", "main": "index.js", "sideEffects": false }',
  'quiet/index.js': `
    import Late, { shape as form } from './late';
    import * as tools from './tools';
    export * from './types';
    export * as sizes from './tools';
    export * from './tools';
    export { default as Button } from './Button';
    export { Late, form, tools };`,
  'quiet/late.js': 'export default 1; export const shape = 2;',
  'quiet/tools.js': 'export function measure() {}',
  'quiet/types.js': 'export {};',
  'quiet/Button.js': 'export default 1;',
  'quiet/Button.native.js': 'export default 2;',
  // This index has a side effect, so it must not be skipped.
  'loud/package.json': '{ "name": "loud", "main": "index.js" }',
  'loud/index.js': "import { start } from './start'; start(); export { stop } from './stop';",
  'loud/start.js': 'export const start = () => {};',
  'loud/stop.js': 'export const stop = () => {};',
};
for (const [name, content] of Object.entries(FILES)) {
  const path = join(folder, 'node_modules', name);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

const transform = (code: string) =>
  transformSync(code, {
    filename: join(folder, 'app.js'),
    babelrc: false,
    configFile: false,
    caller: { name: 'test', platform: 'android' } as { name: string },
    plugins: [join(process.cwd(), 'scripts/support/directImports')],
  })?.code?.replaceAll('./node_modules/', '');

test.each([
  ['import { Button } from "quiet";', 'import { default as Button } from "quiet/Button.native.js";'],
  ['import { Late as Slow } from "quiet";', 'import { default as Slow } from "quiet/late.js";'],
  ['import { form } from "quiet";', 'import { shape as form } from "quiet/late.js";'],
  ['export { measure as size } from "quiet";', 'export { measure as size } from "quiet/tools.js";'],
  ['import { tools } from "quiet";', 'import { tools } from "quiet";'],
  ['import { sizes } from "quiet";', 'import { sizes } from "quiet";'],
  ['import * as form from "quiet";', 'import * as form from "quiet";'],
  ['export * as form from "quiet";', 'export * as form from "quiet";'],
  ['import { stop } from "loud";', 'import { stop } from "loud";'],
  ['import "loud";', 'import "loud";'],
])('%s', (code, expected) => expect(transform(code)).toBe(expected));
