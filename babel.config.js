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

/** A browser's version of a toolkit element runs when it is first drawn; phones have all of them built in. */
const isToolkitElement = (source) => source.startsWith('react-native-web/');

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { lazyImports: isToolkitElement }]],
    plugins: [importFunctionsAlone],
    env: { test: { plugins: [importOnDemand] } },
  };
};
