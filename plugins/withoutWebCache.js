const { withAppDelegate } = require('expo/config-plugins');

const start = 'let delegate = ReactNativeDelegate()';

const addition = `// An iPhone would keep every answer on its disk, in clear: weights, notes and tokens.
    URLCache.shared = URLCache(memoryCapacity: 32_000_000, diskCapacity: 0)
    `;

/** React Native's requests share the phone's web cache, which lies on the disk. In memory it still serves the pictures. */
module.exports = function withoutWebCache(config) {
  return withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    // An ios/ folder that is there already has it.
    if (!contents.includes(addition)) {
      project.modResults.contents = contents.replace(start, addition + start);
    }
    return project;
  });
};
