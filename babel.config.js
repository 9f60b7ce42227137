/** In tests, code that is loaded on demand comes the way all other code does. */
const importOnDemand = () => ({
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: { test: { plugins: [importOnDemand] } },
  };
};
