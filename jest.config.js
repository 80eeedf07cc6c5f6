const preset = require('jest-expo/web/jest-preset');

// A US member's time zone, whatever this computer's: in UTC, code that reads a date in the wrong time zone would pass.
process.env.TZ = 'America/Los_Angeles';

// Otherwise Jest prints "Web", the preset's name, next to each test file, although these tests have no other platform.
delete preset.displayName;

// These packages ship ES modules, so Babel has to transform them as well.
const modernPackages = [
  '((jest-)?react-native(-[^/]+)?',
  '@react-native(-community|-firebase|-async-storage)?',
  'expo(nent)?(-[^/]+)?',
  '@expo(nent)?',
  '@react-navigation',
  'd3-[^/]+',
  'internmap',
  'htmlparser2',
  'dom(handler|utils|elementtype|-serializer)',
  'entities',
  'typed-redux-saga)/',
].join('|');

module.exports = {
  ...preset,
  testEnvironment: '<rootDir>/jest.environment.js',
  // On the first run, Babel also has to transform the modules that a test imports on demand.
  testTimeout: 30_000,
  testMatch: [
    '<rootDir>/src/**/*.test.ts?(x)',
    '<rootDir>/backend/**/*.test.ts',
    '<rootDir>/scripts/**/*.test.ts',
    '<rootDir>/plugins/**/*.test.ts',
  ],
  // Running app.config.ts sets the environment variable from which the app reads its build settings.
  setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/app.config.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    // Must precede the preset's patterns: the first match counts, and a wider one there leads to the phones' version.
    '^react-native$': 'react-native-web',
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [`/node_modules/(?!${modernPackages})`],
};
