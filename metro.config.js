const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A browser build carries the app's settings inside a module that Metro caches: other settings need another cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.settings);

module.exports = config;
