/** In tests, code that is loaded on demand comes the way all other code does. */
const importOnDemand = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

/** The index of date-fns runs its three hundred files at the first use of one: each function comes from its own. */
const importFunctionsOfDates = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value === 'date-fns' && importKind !== 'type') {
        path.replaceWithMultiple(
          specifiers.map((one) =>
            types.importDeclaration([one], types.stringLiteral(`date-fns/${one.imported.name}`)),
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
    plugins: [importFunctionsOfDates],
    env: { test: { plugins: [importOnDemand] } },
  };
};
