const preset = require('jest-expo/web/jest-preset');

// These packages ship modern modules only, so Babel has to read them as well.
const modernPackages = [
  '((jest-)?react-native(-[^/]+)?',
  '@react-native(-community|-firebase|-async-storage|-masked-view)?',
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
  displayName: undefined,
  testEnvironment: 'jsdom',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/backend/**/*.test.ts'],
  setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/jest.setup.js'],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^react-native$': 'react-native-web',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: { ...preset.transform, '\\.mjs$': Object.values(preset.transform)[0] },
  transformIgnorePatterns: [`/node_modules/(?!${modernPackages})`],
};
