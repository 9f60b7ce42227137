const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('./app.config');
const { writeEnvironment } = require('./configs/environment');

const config = getDefaultConfig(__dirname);

module.exports = {
  ...config,
  // The bundler writes the app's manifest into a module: a cached one must be of the same build.
  cacheVersion: `${config.cacheVersion}${JSON.stringify(appConfig)}`,
  resolver: {
    ...config.resolver,
    extraNodeModules: { 'build-environment': writeEnvironment() },
  },
};
