const { writeEnvironment } = require('./configs/environment');

/** Packages that come as ES modules only. */
const modulesOnly = 'react-intl|intl-messageformat|@formatjs';

module.exports = {
  preset: 'jest-expo/web',
  roots: ['src', 'backend', 'configs', 'scripts'].map((folder) => `<rootDir>/${folder}`),
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFiles: ['<rootDir>/jest.setup.ts'],
  moduleNameMapper: {
    // The preset has this too, but behind a rule that leads to the phones' modules.
    '^react-native$': 'react-native-web',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-environment$': writeEnvironment(),
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|${modulesOnly}))`,
  ],
};
