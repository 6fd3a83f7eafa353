const { existsSync, readFileSync, statSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

/** Packages that do nothing by themselves when they load, though they do not say so in their descriptions. */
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

/** The description of the package that a folder belongs to. */
function describe(folder) {
  if (!packages.has(folder)) {
    const path = join(folder, 'package.json');
    const own = isFile(path) && JSON.parse(readFileSync(path, 'utf8'));
    packages.set(folder, own?.name ? { folder, ...own } : describe(dirname(folder)));
  }
  return packages.get(folder);
}

/** Whether a file, and what it has from others of its package, does nothing by itself when it loads. */
function isQuiet(file) {
  const { folder, name, sideEffects } = describe(dirname(file));
  if (!Array.isArray(sideEffects)) return sideEffects === false || QUIET.includes(name);
  return !sideEffects.some((each) => each.includes('*') || join(folder, each) === file);
}

function findFile(path, platform) {
  const endings = EXTENSIONS.flatMap((each) => [`.${platform}.${each}`, `.native.${each}`, `.${each}`]);
  return ['', ...endings, ...endings.map((ending) => `/index${ending}`)].map((ending) => path + ending).find(isFile);
}

/** What an import leads to, as the bundler finds it. Nothing if that is no simple matter. */
function resolve(request, from, platform) {
  if (request.startsWith('.')) return findFile(join(dirname(from), request), platform);
  const [, name, rest] = /^((?:@[^/]+\/)?[^/]+)(.*)$/.exec(request) ?? [];
  let folder = dirname(from);
  while (!isFile(join(folder, 'node_modules', name, 'package.json'))) {
    if (folder === dirname(folder)) return undefined;
    folder = dirname(folder);
  }
  const found = describe(join(folder, 'node_modules', name));
  const main = found['react-native'] ?? found.main;
  if (!found.exports)
    return rest || typeof main !== 'string' ? undefined : findFile(join(found.folder, main), platform);
  let target = found.exports[`.${rest}`] ?? (rest ? undefined : found.exports);
  while (target && typeof target === 'object') {
    target = Object.entries(target).find(([condition]) => CONDITIONS.includes(condition))?.[1];
  }
  return target && join(found.folder, target);
}

/** What a file offers, and where it has that from. */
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
  const made = new Set();
  for (const { type, source, specifiers, declaration } of body) {
    if (type !== 'ExportNamedDeclaration') continue;
    for (const { id } of declaration?.declarations ?? [{ ...declaration }]) made.add(id?.name);
    for (const { type: kind, local, exported } of specifiers) {
      const origin = source ? { source: source.value, name: local.name } : imported.get(local.name);
      if (kind === 'ExportSpecifier') passedOn.set(exported.name, origin);
    }
  }
  const whole = body.filter(({ type }) => type === 'ExportAllDeclaration').map(({ source }) => source.value);
  const isIndex = whole.length === 0 && body.every(({ specifiers }) => specifiers?.length > 0);
  // Phones evaluate what is passed on by its name when it is used, but all of the rest with the index.
  return { made, passedOn, whole, canSkip: isIndex || isQuiet(file) };
}

/**
 * Things are imported from the file that makes them, not from an index that passes them on: the bundle would hold all
 * that the index names, and a phone would evaluate much of it.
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
      // What is written in Flow has no such indexes.
      const { body } = code.includes('@flow') ? { body: [{ type: 'Flow' }] } : parseSync(code, options).program;
      known.set(file, { body, ...readExports(file, body) });
    }
    return known.get(file);
  }

  /** Whether a file is left without code when its types are taken out. */
  function isEmpty(file) {
    if (!isCode(file)) return false;
    return read(file).body.every(({ type, source, specifiers, declaration, declare, ...kinds }) => {
      if (declare || type.startsWith('TSInterface') || type.startsWith('TSTypeAlias')) return true;
      if (kinds.importKind === 'type' || kinds.exportKind === 'type') return true;
      if (!/^(Import|ExportNamed|ExportAll)Declaration$/.test(type) || declaration || specifiers?.length) return false;
      return !source || isEmpty(resolve(source.value, file, platform));
    });
  }

  function offers(file, name) {
    if (!isCode(file)) return false;
    const { made, passedOn, whole } = read(file);
    return made.has(name) || passedOn.has(name) || whole.some((each) => offers(resolve(each, file, platform), name));
  }

  /** The file that makes what this one offers under a name, and the name there. */
  function follow(file, name) {
    if (!isCode(file)) return undefined;
    const { passedOn, whole, canSkip } = read(file);
    const origin = passedOn.get(name);
    const source = origin
      ? resolve(origin.source, file, platform)
      : whole.map((each) => resolve(each, file, platform)).find((each) => offers(each, name));
    return (canSkip && source && follow(source, origin?.name ?? name)) || { file, name };
  }

  const rename = ({ type, local, exported }, name) =>
    type === 'ExportSpecifier'
      ? types.exportSpecifier(types.identifier(name), exported)
      : types.importSpecifier(local, types.identifier(name));

  /** Makes an import, or an export of what another file has, into one for each file that makes some of it. */
  function straighten(node, from) {
    const index = node.source && resolve(node.source.value, from, platform);
    if (!index) return [node];
    if (!node.specifiers?.length) return isEmpty(index) ? [] : [node];
    const sources = new Map();
    for (const specifier of node.specifiers) {
      const { type, imported, local } = specifier;
      const name = type === 'ImportDefaultSpecifier' ? 'default' : (imported ?? local).name;
      const origin = type.includes('Namespace') ? undefined : follow(index, name);
      const isDirect = !origin || origin.file === index;
      // Not the whole path: the bundler's cache serves checkouts in other folders as well.
      const source = isDirect ? node.source.value : `./${relative(dirname(from), origin.file).replaceAll(sep, '/')}`;
      sources.set(source, [...(sources.get(source) ?? []), isDirect ? specifier : rename(specifier, origin.name)]);
    }
    return [...sources].map(([source, specifiers]) => ({ ...node, specifiers, source: types.stringLiteral(source) }));
  }

  return {
    visitor: {
      Program: {
        // Last, as other plugins know imports by the names of packages.
        exit({ node }, { filename }) {
          node.body = node.body.flatMap((each) => straighten(each, filename));
        },
      },
    },
  };
};
