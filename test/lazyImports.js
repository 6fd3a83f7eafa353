/** Jest runs no `import()` by itself: it becomes a `require` in a later step, as in the bundles. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const { callee, arguments: given } = path.node;
      if (callee.type !== 'Import') return;
      path.replaceWith(template.expression('Promise.resolve().then(() => require(MODULE))')({ MODULE: given[0] }));
    },
  },
});
