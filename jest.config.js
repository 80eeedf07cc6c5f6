const preset = require('jest-expo/web/jest-preset');

// The clock of members, whatever this computer's: in UTC a day that is read in the wrong zone would pass.
process.env.TZ = 'America/Los_Angeles';

// It names the one platform that the tests run on; every line would begin with it.
delete preset.displayName;

// These packages ship modern modules only, so Babel has to read them as well.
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
  // The first run also has to translate what a test opens on demand.
  testTimeout: 30_000,
  testMatch: [
    '<rootDir>/src/**/*.test.ts?(x)',
    '<rootDir>/backend/**/*.test.ts',
    '<rootDir>/scripts/**/*.test.ts',
    '<rootDir>/plugins/**/*.test.ts',
  ],
  // app.config.ts leaves the build settings where the app reads them.
  setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/app.config.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    // The first that fits counts, and the preset has a wider one for phones.
    '^react-native$': 'react-native-web',
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [`/node_modules/(?!${modernPackages})`],
};
