const { join } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A browser build carries the app's settings inside a module that Metro caches: other settings need another cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.settings);

/** Modules of packages that a browser build does without, or with less: they would be a tenth of the first download. */
const lean = [
  { name: 'react-native-svg', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserSvg.tsx') },
  { name: '../createLucideIcon.mjs', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserIcon.tsx') },
  { name: 'color', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserColor.ts') },
  // Nothing animates a whole list, but every animated view would bring the two list kits along.
  { name: './components/AnimatedFlatList', from: 'Animated.js', type: 'empty' },
  { name: './components/AnimatedSectionList', from: 'Animated.js', type: 'empty' },
  // Requests go through the browser's other interface, which tells how far an upload is.
  { name: './fetch.js', from: join('axios', 'lib', 'adapters', 'adapters.js'), type: 'empty' },
];

/** What the crash reports' packages bring along for browsers, and for servers that talk to language models. */
const isUnusedOnPhones = (name, origin) =>
  (/^@sentry\/(replay|feedback)|^\.\/feedback(Sync|Async)\.js$/.test(name) &&
    origin.includes(join('@sentry', 'browser'))) ||
  (/^\.\/tracing\/(\w+-ai|ai|openai|lang\w+|google-genai)\//.test(name) && origin.endsWith(join('esm', 'browser.js')));

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath } = context;
  if (platform === 'web') {
    const found = lean.find((entry) => entry.name === name && originModulePath.endsWith(entry.from ?? ''));
    return found || context.resolveRequest(context, name, platform);
  }
  if (isUnusedOnPhones(name, originModulePath)) return { type: 'empty' };
  // The package's entry for apps, without all that it offers to servers.
  return context.resolveRequest(context, name === '@sentry/core' ? '@sentry/core/browser' : name, platform);
};

// Phones evaluate a module where it is first used, not where it is imported: all at once they were most of the wait
// before the first screen. A module whose import is meant to do something is imported without a name.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});

module.exports = config;
