module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  const jest = api.env('test');
  return {
    // In the browser worklets are plain functions: leaving out what only phones need saves a fifth of the first download.
    presets: [['babel-preset-expo', web ? { web: { worklets: false, reanimated: false } } : {}]],
    plugins: [
      ...(web
        ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
        : []),
      ...(jest ? ['./test/lazyImports'] : []),
    ],
  };
};
