const { serviceModules } = require('./configs/services');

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

/**
 * The bundler has every module run at its first use. In tests those of outside services do, too: they fail
 * on a phone that lacks their native part.
 */
const runAtFirstUse = (name) => name === 'react-native' || serviceModules.includes(name);

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [importFunctionsOfDates],
    env: {
      test: {
        presets: [['babel-preset-expo', { lazyImports: runAtFirstUse }]],
        plugins: [importOnDemand],
      },
    },
  };
};
