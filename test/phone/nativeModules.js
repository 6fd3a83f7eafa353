const { readdirSync, readFileSync, existsSync } = require('node:fs');
const { join } = require('node:path');

// Finds out from the Swift or Kotlin source of each Expo module which functions its native part has, and how many
// arguments they accept. `setup.ts` creates the replacements for the native parts from that.

const ROOT = join(__dirname, '../..');

const findConfigs = () =>
  ['node_modules', 'node_modules/@expo', 'node_modules/@sentry', 'modules'].flatMap((folder) =>
    readdirSync(join(ROOT, folder))
      .map((name) => join(ROOT, folder, name))
      .filter((path) => existsSync(join(path, 'expo-module.config.json'))),
  );

function findFile(folder, name) {
  if (!existsSync(folder)) return undefined;
  const found = readdirSync(folder, { recursive: true }).find((path) => `/${path}`.endsWith(`/${name}`));
  return found && join(folder, found);
}

/** The index of the bracket that closes the one at `start`. */
function findEnd(text, start) {
  let depth = 0;
  for (let at = Math.max(0, start); at < text.length; at += 1) {
    if (text[at] === '{') depth += 1;
    else if (text[at] === '}' && --depth === 0) return at;
  }
  return text.length;
}

/**
 * The number of arguments that a native function accepts, or undefined if it cannot be determined. `className`: for a
 * method, whose native part mostly gets the object as an additional first parameter.
 */
function countValues(body, className) {
  const head =
    // Swift: `{ (player, seconds: Double) async throws -> Any in`
    /^\{\s*(?:\[[^\]]*\]\s*)?\(([^{}]*?)\)\s*(?:async\s*)?(?:throws\s*)?(?:->[^{}\n]*?)?\s*in\b/.exec(body) ??
    // Kotlin: `{ player: AudioPlayer, seconds: Double ->`, and Swift without brackets: `{ player in`
    /^\{\s*([\w\s,:<>?.]*?)\s*(?:->|\bin\b)/.exec(body);
  if (!head) return /^\{\s*(?:\n|$)/.test(body) ? 0 : undefined;
  let depth = 0;
  let all = '';
  for (const letter of head[1]) {
    if ('<([{'.includes(letter)) depth += 1;
    if (depth === 0) all += letter;
    if ('>)]}'.includes(letter)) depth -= 1;
  }
  const values = all.split(',').filter((value) => value.trim() && !/\bpromise\b/i.test(value));
  const isObjectFirst = className && new RegExp(`^\\s*\\w+(: ${className})?\\s*$`).test(values[0] ?? '');
  return values.length - (isObjectFirst ? 1 : 0);
}

function readDefinitions(text, owner) {
  const found = { functions: {}, classes: {} };
  const pattern = /\b(AsyncFunction|Function|StaticFunction|StaticAsyncFunction|Class|View)\b(?:<[^({]*>)?\s*\(/g;
  for (let match = pattern.exec(text); match; match = pattern.exec(text)) {
    const [, kind] = match;
    const after = text.slice(match.index, match.index + 300);
    const name = /"(\w+)"/.exec(after.slice(0, after.indexOf(')') + 1))?.[1];
    const open = text.indexOf('{', match.index);
    if (kind === 'Class' || kind === 'View') {
      const end = findEnd(text, open);
      const className = name ?? /\(\s*(\w+)/.exec(after)?.[1];
      if (kind === 'Class' && className)
        found.classes[className] = readDefinitions(text.slice(open + 1, end), className);
      pattern.lastIndex = Math.max(end, pattern.lastIndex);
    } else if (name) {
      // A definition can refer to a method instead of having its own body.
      const hasBody = !/^\s*,/.test(after.slice(after.indexOf(`"${name}"`) + name.length + 2));
      const count = hasBody
        ? countValues(text.slice(open, open + 600), kind.startsWith('Static') ? undefined : owner)
        : undefined;
      found.functions[name] = { isAsync: kind.includes('Async'), isStatic: kind.startsWith('Static'), count };
    }
  }
  return found;
}

/** All native modules of the system, by the name that JavaScript uses. */
module.exports = function readNativeModules(system) {
  const modules = {};
  for (const path of findConfigs()) {
    const config = JSON.parse(readFileSync(join(path, 'expo-module.config.json'), 'utf8'));
    const names = system === 'ios' ? (config.apple ?? config.ios)?.modules : config.android?.modules;
    for (const entry of names ?? []) {
      const className = (typeof entry === 'string' ? entry : entry.class).split('.').at(-1);
      const folder = join(path, system);
      const file = findFile(folder, `${className}.${system === 'ios' ? 'swift' : 'kt'}`);
      if (!file) continue;
      const text = readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, '');
      const start = text.search(/\bModuleDefinition\s*\{|func definition\(\)/);
      // The name is written there directly or is in a constant.
      const [, told, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text.slice(Math.max(0, start))) ?? [];
      const [, kept] = (constant && new RegExp(`\\b${constant} = "(\\w+)"`).exec(text)) || [];
      const name = told ?? kept ?? className.replace(/Module$/, '');
      const open = text.indexOf('{', start);
      if (start >= 0) modules[name] = readDefinitions(text.slice(open + 1, findEnd(text, open)));
    }
  }
  return modules;
};
