module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  return {
    // As in the app: in the browser worklets are ordinary functions, so leave out what only phones need.
    presets: [['babel-preset-expo', web ? { web: { worklets: false, reanimated: false } } : {}]],
    plugins: web
      ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
      : [],
  };
};
