const { existsSync, readFileSync, statSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

/** Packages without side effects that do not declare this in their `package.json`. */
const QUIET = [
  '@gorhom/bottom-sheet',
  '@react-navigation/core',
  '@sentry/react-native',
  'expo-auth-session',
  'react-native-keyboard-controller',
];
const EXTENSIONS = ['ts', 'tsx', 'mjs', 'js', 'jsx'];
const CONDITIONS = ['react-native', 'import', 'default'];

const isFile = (path) => existsSync(path) && statSync(path).isFile();

const isCode = (path) => EXTENSIONS.some((each) => path?.endsWith(`.${each}`));

const packages = new Map();

/** The `package.json` of the package to which the folder belongs, and the package's folder. */
function readPackage(folder) {
  if (!packages.has(folder)) {
    const path = join(folder, 'package.json');
    const own = isFile(path) && JSON.parse(readFileSync(path, 'utf8'));
    packages.set(folder, own?.name ? { folder, ...own } : readPackage(dirname(folder)));
  }
  return packages.get(folder);
}

/** Whether importing the file has no side effects, so that the import can be skipped. */
function isQuiet(file) {
  const { folder, name, sideEffects } = readPackage(dirname(file));
  if (!Array.isArray(sideEffects)) return sideEffects === false || QUIET.includes(name);
  return !sideEffects.some((each) => each.includes('*') || join(folder, each) === file);
}

function findFile(path, platform) {
  const endings = EXTENSIONS.flatMap((each) => [`.${platform}.${each}`, `.native.${each}`, `.${each}`]);
  return ['', ...endings, ...endings.map((ending) => `/index${ending}`)].map((ending) => path + ending).find(isFile);
}

/** The file that an import leads to, as the bundler finds it. Undefined for cases that are not supported here. */
function resolve(request, from, platform) {
  if (request.startsWith('.')) return findFile(join(dirname(from), request), platform);
  const [, name, rest] = /^((?:@[^/]+\/)?[^/]+)(.*)$/.exec(request) ?? [];
  let folder = dirname(from);
  while (!isFile(join(folder, 'node_modules', name, 'package.json'))) {
    if (folder === dirname(folder)) return undefined;
    folder = dirname(folder);
  }
  const found = readPackage(join(folder, 'node_modules', name));
  const main = found['react-native'] ?? found.main;
  if (!found.exports)
    return rest || typeof main !== 'string' ? undefined : findFile(join(found.folder, main), platform);
  let target = found.exports[`.${rest}`] ?? (rest ? undefined : found.exports);
  while (target && typeof target === 'object') {
    target = Object.entries(target).find(([condition]) => CONDITIONS.includes(condition))?.[1];
  }
  return target && join(found.folder, target);
}

/**
 * The exports of a file: `declared` has the names that it declares itself, `passedOn` the origins of those that it
 * exports from other files by name, and `whole` the sources of `export *`.
 */
function readExports(file, body) {
  const imported = new Map();
  for (const { type, source, specifiers } of body) {
    if (type !== 'ImportDeclaration') continue;
    for (const { type: kind, local, imported: original } of specifiers) {
      if (kind !== 'ImportNamespaceSpecifier') {
        imported.set(local.name, { source: source.value, name: original?.name ?? 'default' });
      }
    }
  }
  const passedOn = new Map();
  const declared = new Set();
  for (const { type, source, specifiers, declaration } of body) {
    if (type !== 'ExportNamedDeclaration') continue;
    for (const { id } of declaration?.declarations ?? [{ ...declaration }]) declared.add(id?.name);
    for (const { type: kind, local, exported } of specifiers) {
      // `export * as name` makes a new value, which no other file declares.
      if (kind !== 'ExportSpecifier') declared.add(exported.name);
      else passedOn.set(exported.name, source ? { source: source.value, name: local.name } : imported.get(local.name));
    }
  }
  const whole = body.filter(({ type }) => type === 'ExportAllDeclaration').map(({ source }) => source.value);
  const isIndex = whole.length === 0 && body.every(({ specifiers }) => specifiers?.length > 0);
  // Phones evaluate what is exported from another file by name only when it is used. So an index with nothing else can
  // be skipped without a difference, while `export *` evaluates the other file together with the index.
  return { declared, passedOn, whole, canSkip: isIndex || isQuiet(file) };
}

/**
 * A Babel plugin that replaces imports from an index by imports from the files that declare the values. Otherwise the
 * bundle would contain everything that the index exports, and a phone would evaluate much of it.
 */
module.exports = ({ caller, parseSync, types }) => {
  const platform = caller((each) => each?.platform);
  const known = new Map();

  function read(file) {
    if (!known.has(file)) {
      const code = readFileSync(file, 'utf8');
      const plugins = [/\.tsx?$/.test(file) ? 'typescript' : 'flow'];
      if (!file.endsWith('.ts')) plugins.push('jsx');
      const options = { filename: file, babelrc: false, configFile: false, parserOpts: { plugins } };
      // Do not parse files with Flow types, since none of them is such an index.
      const { body } = code.includes('@flow') ? { body: [{ type: 'Flow' }] } : parseSync(code, options).program;
      known.set(file, { body, ...readExports(file, body) });
    }
    return known.get(file);
  }

  /** Whether the file contains only types. */
  function isEmpty(file) {
    if (!isCode(file)) return false;
    return read(file).body.every(({ type, source, specifiers, declaration, declare, ...kinds }) => {
      if (declare || type.startsWith('TSInterface') || type.startsWith('TSTypeAlias')) return true;
      if (kinds.importKind === 'type' || kinds.exportKind === 'type') return true;
      if (!/^(Import|ExportNamed|ExportAll)Declaration$/.test(type) || declaration || specifiers?.length) return false;
      return !source || isEmpty(resolve(source.value, file, platform));
    });
  }

  function hasExport(file, name) {
    if (!isCode(file)) return false;
    const { declared, passedOn, whole } = read(file);
    return (
      declared.has(name) || passedOn.has(name) || whole.some((each) => hasExport(resolve(each, file, platform), name))
    );
  }

  /** Finds the file that declares what `file` exports under this name, and the name that it has there. */
  function follow(file, name) {
    if (!isCode(file)) return undefined;
    const { passedOn, whole, canSkip } = read(file);
    const origin = passedOn.get(name);
    const source = origin
      ? resolve(origin.source, file, platform)
      : whole.map((each) => resolve(each, file, platform)).find((each) => hasExport(each, name));
    return (canSkip && source && follow(source, origin?.name ?? name)) || { file, name };
  }

  const rename = ({ type, local, exported }, name) =>
    type === 'ExportSpecifier'
      ? types.exportSpecifier(types.identifier(name), exported)
      : types.importSpecifier(local, types.identifier(name));

  /** Divides an import, or an export from another file, into one for each file that declares some of its values. */
  function divide(node, from) {
    const index = node.source && resolve(node.source.value, from, platform);
    if (!index) return [node];
    if (!node.specifiers?.length) return isEmpty(index) ? [] : [node];
    const sources = new Map();
    for (const specifier of node.specifiers) {
      const { type, imported, local } = specifier;
      const name = type === 'ImportDefaultSpecifier' ? 'default' : (imported ?? local)?.name;
      const origin = type.includes('Namespace') ? undefined : follow(index, name);
      const isDirect = !origin || origin.file === index;
      // Use a relative path, because checkouts in other folders share the bundler's cache.
      const source = isDirect ? node.source.value : `./${relative(dirname(from), origin.file).replaceAll(sep, '/')}`;
      sources.set(source, [...(sources.get(source) ?? []), isDirect ? specifier : rename(specifier, origin.name)]);
    }
    return [...sources].map(([source, specifiers]) => ({ ...node, specifiers, source: types.stringLiteral(source) }));
  }

  return {
    visitor: {
      Program: {
        // Run at the end, because other plugins look for imports by the name of the package.
        exit({ node }, { filename }) {
          node.body = node.body.flatMap((each) => divide(each, filename));
        },
      },
    },
  };
};
