const { dirname } = require('node:path');
const android = require('jest-expo/android/jest-preset');
const ios = require('jest-expo/ios/jest-preset');

// The time zone of the member in `journey.test.ts`. Further west, the phone's today could be the back end's
// yesterday, which already has a weight.
process.env.TZ = 'America/New_York';

/** The app as the phone's bundle has it: React Native's own JavaScript, and the files that end in `.native`. */
function phone({ watchPlugins, ...preset }, otherPhone) {
  return {
    ...preset,
    rootDir: dirname(__dirname),
    testEnvironment: '<rootDir>/phones/jest.environment.js',
    testMatch: ['<rootDir>/phones/**/*.test.ts?(x)'],
    testPathIgnorePatterns: [`\\.${otherPhone}\\.test\\.`],
    setupFiles: [
      ...preset.setupFiles,
      'react-native-gesture-handler/jestSetup',
      '<rootDir>/phones/nativeParts.ts',
    ],
    moduleNameMapper: { ...preset.moduleNameMapper, '^@/(.*)$': '<rootDir>/src/$1' },
    transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
    // Transform packages too: many have ES modules for phones. Jest's own packages must stay as they are.
    transformIgnorePatterns: ['/node_modules/(@babel/runtime|@?jest(-[a-z-]+)?)/'],
  };
}

module.exports = {
  projects: [phone(android, 'ios'), phone(ios, 'android')],
  testTimeout: 600_000,
  silent: true,
};
