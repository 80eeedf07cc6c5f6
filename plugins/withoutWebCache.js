const { withAppDelegate } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const replacing = `    // An iPhone would keep every answer on its disk, in clear: weights, notes and tokens.
    URLCache.shared = URLCache(memoryCapacity: 32_000_000, diskCapacity: 0)`;

/** React Native's requests share the phone's web cache, which lies on the disk. In memory it still serves the pictures. */
module.exports = function withoutWebCache(config) {
  return withAppDelegate(config, insertBelow(/= ReactNativeDelegate\(/, 'web-cache', replacing));
};
