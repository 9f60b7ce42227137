const { readEnvironment } = require('./configs/environment');
const { getServices } = require('./configs/services');

const nowhere = { android: null, ios: null };

/** Which installed modules the native projects leave out. */
module.exports = {
  dependencies: {
    // On Android one module alone may receive push messages, and `expo-notifications` does.
    '@react-native-firebase/messaging': { platforms: { android: null } },
    ...Object.fromEntries(
      getServices(readEnvironment()).missingModules.map((name) => [name, { platforms: nowhere }]),
    ),
  },
};
