const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config');
const { writeEnvironment } = require('./configs/environment');
const { arrangeScripts } = require('./scripts/arrangeScripts');

// Without this, Android takes an answer that breaks off with the connection for a whole one.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

/** Phones have all code at hand, and a development server sends it as it changes. */
const serialize = async (entry, preModules, graph, options) => {
  const output = await config.serializer.customSerializer(entry, preModules, graph, options);
  const isExport = graph.transformOptions.platform === 'web' && !options.dev && output.artifacts;
  return isExport ? { ...output, artifacts: arrangeScripts(output.artifacts) } : output;
};

module.exports = {
  ...config,
  // The bundler writes the app's manifest and the setting above into modules: cached ones must be of the same build.
  cacheVersion: `${config.cacheVersion}${JSON.stringify([appConfig, process.env.EXPO_PUBLIC_USE_RN_FETCH])}`,
  transformer: {
    ...config.transformer,
    // A module runs when it is first used: the app opens before most of them have.
    getTransformOptions: async () => ({ transform: { inlineRequires: true } }),
  },
  serializer: { ...config.serializer, customSerializer: serialize },
  resolver: {
    ...config.resolver,
    extraNodeModules: { 'build-environment': writeEnvironment() },
    // The form rules bring messages of their own: those in fifty languages stay out of the app.
    resolveRequest: (context, name, platform) =>
      /zod.v4/.test(context.originModulePath) && name.endsWith('/locales/index.js')
        ? { type: 'empty' }
        : context.resolveRequest(context, name, platform),
  },
};
