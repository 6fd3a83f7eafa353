/** Jest cannot run `import()`, so replace it by a `require` that runs later, as in the bundles. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const { callee, arguments: given } = path.node;
      if (callee.type !== 'Import') return;
      path.replaceWith(template.expression('Promise.resolve().then(() => require(MODULE))')({ MODULE: given[0] }));
    },
  },
});
