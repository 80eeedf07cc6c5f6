const { join } = require('node:path');
const { WarningAggregator, withPodfile, withSettingsGradle } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');
const { PATCHED_MARK, patchSdks, sdkPatches } = require('./sdkPatches');

/** An android/ folder outlives the next `npm ci`, and Gradle would then stop without telling why. */
const reminder = `for (sdk in ${JSON.stringify(Object.keys(sdkPatches))}) {
  if (!new File(rootDir, "../node_modules/\${sdk}/${PATCHED_MARK}").exists()) {
    throw new GradleException("\${sdk} was installed anew and lost its patches. Run: npx expo prebuild")
  }
}`;

function patchFor(project) {
  patchSdks(join(project.modRequest.projectRoot, 'node_modules'));
  return project;
}

/** Patches when a phone's project is made, and not in an install script, which npm may leave out. */
module.exports = function withPatchedSdks(config) {
  const patched = withSettingsGradle(withPodfile(config, patchFor), (project) => {
    if (config.extra.settings.FF_ALLOW_SFMC === 'TRUE') {
      WarningAggregator.addWarningAndroid(
        'FF_ALLOW_SFMC',
        'Marketing push stays silent until MainApplication (and AppDelegate on iPhone) starts it ' +
          'with its account. The README of react-native-marketingcloudsdk shows how.',
      );
    }
    return patchFor(project);
  });
  return withSettingsGradle(patched, insertBelow(/^include ':app'/, 'lost-patches', reminder));
};
