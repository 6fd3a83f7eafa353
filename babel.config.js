const { createRequire } = require('node:module');

/** Crash reports name what they tell by a few of some thousand constants: a file gets those that it uses. */
const inlineReportNames = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (source.value !== '@sentry/conventions/attributes') return;
      const names = createRequire(filename)(source.value);
      const constants = specifiers.map(({ imported, local }) =>
        types.variableDeclarator(local, types.valueToNode(names[imported.name])),
      );
      path.scope.registerDeclaration(path.replaceWith(types.variableDeclaration('const', constants))[0]);
    },
  },
});

module.exports = (api) => {
  const web = api.caller((caller) => caller?.platform === 'web');
  const jest = api.env('test');
  return {
    // In the browser worklets are plain functions: leaving out what only phones need saves a fifth of the first download.
    presets: [['babel-preset-expo', web ? { web: { worklets: false, reanimated: false } } : {}]],
    plugins: [
      inlineReportNames,
      ...(web
        ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
        : []),
      ...(jest ? ['./test/lazyImports'] : []),
    ],
  };
};
