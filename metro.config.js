const { join } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A browser build contains the app's settings in a module that Metro caches,
// so different settings need a different cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.settings);

/**
 * Modules of packages that are replaced or left out in browser builds.
 * Together they would be a tenth of the first download.
 */
const lean = [
  { name: 'react-native-svg', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserSvg.tsx') },
  { name: '../createLucideIcon.mjs', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserIcon.tsx') },
  { name: 'color', type: 'sourceFile', filePath: join(__dirname, 'src/platform/browserColor.ts') },
  // The app has no animated lists. But every animated view would import these, and with them React Native's lists.
  { name: './components/AnimatedFlatList', from: 'Animated.js', type: 'empty' },
  { name: './components/AnimatedSectionList', from: 'Animated.js', type: 'empty' },
  // Requests use XMLHttpRequest, which reports the progress of uploads.
  { name: './fetch.js', from: join('axios', 'lib', 'adapters', 'adapters.js'), type: 'empty' },
];

/** Parts of the crash reporting packages that are only for browsers, or for servers that call language models. */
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
  // This entry of the package lacks the parts for servers.
  return context.resolveRequest(context, name === '@sentry/core' ? '@sentry/core/browser' : name, platform);
};

// Phones evaluate a module when it is first used and not when it is imported, because evaluating all of them took most
// of the time before the first screen. If a module has to run at its import, import it without a name.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});

module.exports = config;
