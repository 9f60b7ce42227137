const { moduleNameMapper, transform } = require('./jest.config');

const { '^@/(.*)$': sources, '^build-environment$': environment } = moduleNameMapper;

/** Packages that phones take as ES modules or in the toolkit's own language. */
const toTransform = [
  '@mdi|@noble|react-native|@react-native|expo|@expo|@react-navigation|nitro-core',
  '@sentry/react-native|@usercentrics|mixpanel-react-native|uuid',
  'immer|redux|@reduxjs|react-redux|reselect',
  'etiket|htmlparser2|entities|domhandler|domelementtype|domutils|dom-serializer',
].join('|');

/**
 * Runs what phones run: the journey in `e2e/phones`, and tests with a name like `x.test.android.ts`.
 * By hand: `npx jest --config jest.phones.js`.
 */
module.exports = {
  testTimeout: 90_000,
  projects: ['android', 'ios'].map((system) => ({
    preset: `jest-expo/${system}`,
    roots: ['<rootDir>/e2e/phones', '<rootDir>/src'],
    testMatch: ['**/e2e/phones/*.test.tsx', `**/*.test.${system}.ts?(x)`],
    setupFiles: ['<rootDir>/jest.clock.js', '<rootDir>/e2e/phones/nativeModules.ts'],
    moduleNameMapper: {
      '^@/(.*)$': sources,
      '^build-environment$': environment,
      // The test runner would take this package's module for browsers.
      '^(@react-native-firebase/.*/nativeModule)$': '$1AndroidIos',
    },
    transform,
    transformIgnorePatterns: [`/node_modules/(?!(${toTransform}))`],
  })),
};
