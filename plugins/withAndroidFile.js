const { mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Adds a file to the app's own part of the Android project; `path` begins below `app/src/main`. */
module.exports = function withAndroidFile(config, path, contents) {
  return withDangerousMod(config, [
    'android',
    (project) => {
      const file = join(project.modRequest.platformProjectRoot, 'app/src/main', path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, contents);
      return project;
    },
  ]);
};
