const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Metro caches modules that depend on more than their own file: a browser build's on the app's settings, and a phone's
// on how packages are divided into files.
config.cacheVersion = JSON.stringify([
  getConfig(__dirname).exp.extra.settings,
  ...['package-lock.json', 'scripts/support/directImports.js'].map((name) =>
    createHash('sha256')
      .update(readFileSync(join(__dirname, name)))
      .digest('hex'),
  ),
]);

/**
 * Modules of packages that are replaced or left out in browser builds.
 * Together they would be a tenth of the first download.
 */
const lean = [
  { name: 'react-native-svg', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserSvg.tsx') },
  // React Navigation computes colours only for its own headers and for tabs without colours of their own.
  { name: 'color', type: 'empty' },
  // The app has no animated lists. But every animated view would import these, and with them React Native's lists.
  { name: './components/AnimatedFlatList', from: 'Animated.js', type: 'empty' },
  { name: './components/AnimatedSectionList', from: 'Animated.js', type: 'empty' },
  // Requests use XMLHttpRequest, which reports the progress of uploads.
  { name: './fetch.js', from: join('axios', 'lib', 'adapters', 'adapters.js'), type: 'empty' },
];

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath } = context;
  if (platform === 'web') {
    const found = lean.find((entry) => entry.name === name && originModulePath.endsWith(entry.from ?? ''));
    return found || context.resolveRequest(context, name, platform);
  }
  const found = context.resolveRequest(context, name, platform);
  // The crash reporting library can record web pages, but on phones it never does.
  return found.filePath?.includes(join('@sentry', 'replay')) ? { type: 'empty' } : found;
};

// Phones evaluate a module when it is first used and not when it is imported, because evaluating all of them took most
// of the time before the first screen. If a module has to run at its import, import it without a name. An import is also
// evaluated at once if only code for browsers or for development uses it, since that code is removed first.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});

module.exports = config;
