const preset = require('jest-expo/android/jest-preset');

// Tests begin at the same moment on every day and in every place. To try another: TEST_NOW=… TEST_TZ=… npx jest
process.env.TZ = process.env.TEST_TZ ?? 'UTC';
process.env.TEST_NOW ??= '2026-12-26T15:00';

// These packages come to React Native as modules that only its own compiler reads.
const modern = [
  ...['@reduxjs/toolkit', 'immer', '@scure', '@noble', 'supercluster', 'kdbush'],
  ...['htmlparser2', 'domhandler', 'domutils', 'domelementtype', 'dom-serializer', 'entities'],
].join('|');

const shared = {
  // When a test holds the clock. Each project needs its own: beside them it is ignored.
  fakeTimers: { now: Date.parse(process.env.TEST_NOW) },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!', `(?!${modern}|`)),
  setupFiles: ['react-native-gesture-handler/jestSetup', './src/testing/setup.ts'],
  setupFilesAfterEnv: ['./src/testing/setupTime.ts', './src/testing/nativeLimits.ts'],
  // In jest's sandbox every look at a global is slow; these are handed to each module instead.
  sandboxInjectedGlobals: ['Object', 'Array', 'Symbol', 'Error', 'Math', 'Map', 'Set', 'WeakMap', 'Reflect', 'String'],
  moduleNameMapper: {
    // Their "react-native" export is untranspiled; Node's is CommonJS.
    '^immer$': require.resolve('immer'),
    '^react-redux$': require.resolve('react-redux'),
    // As metro.config.js has it.
    '^\\./Pager$': require.resolve('react-native-tab-view').replace('index.js', 'Pager.js'),
    '^@/config/deployment$': '<rootDir>/settings/local.json',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};

// Every test runs as Android. These run as iOS too, which does their subject in a way of its own.
const alsoAsIos = [
  'backKey',
  'Container',
  'MainEntertainment',
  'notifications',
  'Overlay',
  'profile.signIn',
  'trackingPermission',
];

module.exports = {
  // The first screen of a file compiles the whole app, on a cold and busy machine for long.
  testTimeout: 120_000,
  projects: [
    { ...shared, preset: 'jest-expo/android', testMatch: ['<rootDir>/{src,backend}/**/*.test.ts?(x)'] },
    { ...shared, preset: 'jest-expo/ios', testMatch: [`<rootDir>/src/**/{${alsoAsIos}}.test.ts?(x)`] },
  ],
};
