const { writeEnvironment } = require('./configs/environment');

/** Packages that come as ES modules only. */
const modulesOnly = 'etiket|htmlparser2|entities|domhandler|domelementtype|domutils|dom-serializer';

module.exports = {
  preset: 'jest-expo/web',
  roots: ['src', 'backend', 'configs', 'scripts'].map((folder) => `<rootDir>/${folder}`),
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFiles: ['<rootDir>/jest.clock.js', '<rootDir>/jest.setup.ts'],
  // Whole screens are slow while every core is busy.
  testTimeout: 90_000,
  moduleNameMapper: {
    // The preset has this too, but behind a rule that leads to the phones' modules.
    '^react-native$': 'react-native-web',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-environment$': writeEnvironment(),
  },
  transform: {
    '\\.(png|jpg)$': '<rootDir>/jest.pictures.js',
    '\\.svg$': '<rootDir>/jest.svg.js',
    '\\.mjs$': 'babel-jest',
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(@mdi|@noble|react-native|@react-native|expo|@expo|@react-navigation|${modulesOnly}))`,
  ],
};
