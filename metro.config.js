const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config');
const { readEnvironment, writeEnvironment } = require('./configs/environment');
const { getServices } = require('./configs/services');

/** Marks the scripts of a build whose source maps are uploaded, so that its crash reports find them. */
const getConfig = () =>
  getServices(readEnvironment()).has('sourceMaps')
    ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
    : getDefaultConfig(__dirname);

const config = getConfig();

module.exports = {
  ...config,
  // The bundler writes the app's manifest into modules: cached ones must be of the same build.
  cacheVersion: `${config.cacheVersion}${JSON.stringify(appConfig)}`,
  transformer: {
    ...config.transformer,
    babelTransformerPath: require.resolve('react-native-svg-transformer/expo'),
    // A module runs when it is first used: the app opens before most of them have.
    getTransformOptions: async () => ({ transform: { inlineRequires: true } }),
  },
  resolver: {
    ...config.resolver,
    assetExts: config.resolver.assetExts.filter((ending) => ending !== 'svg'),
    sourceExts: [...config.resolver.sourceExts, 'svg'],
    extraNodeModules: { 'build-environment': writeEnvironment() },
    // The form rules bring messages of their own: those in fifty languages stay out of the app.
    resolveRequest: (context, name, platform) =>
      /zod.v4/.test(context.originModulePath) && name.endsWith('/locales/index.js')
        ? { type: 'empty' }
        : context.resolveRequest(context, name, platform),
  },
};
