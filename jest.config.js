const preset = require('jest-expo/android/jest-preset');

// These packages come to React Native as modules that only its own compiler reads.
const modern = [
  ...['react-redux', '@reduxjs/toolkit', 'immer', '@scure', '@noble'],
  ...['htmlparser2', 'domhandler', 'domutils', 'domelementtype', 'dom-serializer', 'entities'],
].join('|');

module.exports = {
  preset: 'jest-expo/android',
  // The first screen of a file compiles the whole app, on a cold and busy machine for long.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,backend}/**/*.test.ts?(x)'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!', `(?!${modern}|`)),
  setupFiles: ['react-native-gesture-handler/jestSetup', './src/testing/setup.ts'],
  moduleNameMapper: {
    // Its "react-native" export is untranspiled; Node's is CommonJS.
    '^immer$': require.resolve('immer'),
    '^@/config/deployment$': '<rootDir>/settings/local.json',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
