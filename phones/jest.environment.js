const { testEnvironment } = require('jest-expo/ios/jest-preset');
require('../jest.worker');

module.exports = require(testEnvironment);
