const { createRequire } = require('node:module');

/**
 * The crash reporting library imports a few names from a module with thousands of constants. This copies the used ones
 * into the importing file, so that the module is not part of the bundle.
 */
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
    // In the browser worklets are ordinary functions. Leaving out what only phones
    // need makes the first download a fifth smaller.
    presets: [['babel-preset-expo', web ? { web: { worklets: false, reanimated: false } } : {}]],
    plugins: [
      inlineReportNames,
      ...(web
        ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
        : []),
      ...(jest ? ['./test/lazyImports'] : []),
      ...(web || jest ? [] : ['./scripts/support/directImports']),
    ],
  };
};
