/**
 * Babel: turns `import { a } from 'b'; export { a };` of a package into `export { a } from 'b';`. Both say the same, but
 * only the second is left out of a build when nobody asks for it.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(program, { filename = '' }) {
      if (!filename.includes('node_modules')) return;
      for (const statement of program.get('body')) {
        if (!statement.isExportNamedDeclaration() || statement.node.source) continue;
        for (const specifier of statement.get('specifiers')) {
          const { local, exported } = specifier.node;
          const binding = program.scope.getBinding(local.name);
          const isOnlyPassedOn = binding?.referencePaths.every(({ parentPath }) => parentPath.isExportSpecifier());
          if (!isOnlyPassedOn || binding.referencePaths.length !== 1) continue;
          const name = binding.path.isImportSpecifier()
            ? binding.path.node.imported
            : binding.path.isImportDefaultSpecifier() && t.identifier('default');
          if (!name) continue;
          const declaration = binding.path.parentPath;
          const { source } = declaration.node;
          statement.insertBefore(
            t.exportNamedDeclaration(null, [t.exportSpecifier(t.cloneNode(name), exported)], t.cloneNode(source)),
          );
          specifier.remove();
          binding.path.remove();
          if (!declaration.node.specifiers.length) declaration.remove();
        }
      }
    },
  },
});
