/** In tests, code that is loaded on demand comes the way all other code does. */
const importOnDemand = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

/** Each function of this library has a module of its own; by its common name all 250 would come along. */
const importFunctionsAlone = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value === 'date-fns') {
        path.replaceWithMultiple(
          specifiers
            .filter(({ importKind }) => importKind !== 'type')
            .map((specifier) =>
              t.importDeclaration(
                [specifier],
                t.stringLiteral(`date-fns/${specifier.imported.name}`),
              ),
            ),
        );
      }
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [importFunctionsAlone],
    env: { test: { plugins: [importOnDemand] } },
  };
};
