const { join } = require('node:path');
const { WarningAggregator, withPodfile, withSettingsGradle } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');
const { PATCHED_MARK, patchSdks, sdkPatches } = require('./sdkPatches');

const advice = 'was installed anew and lost its patches. Run: npx expo prebuild';

/** An existing android/ folder survives `npm ci`, but the patches don't. Gradle would then fail without saying why. */
const gradleReminder = `for (sdk in ${JSON.stringify(Object.keys(sdkPatches))}) {
  if (!new File(rootDir, "../node_modules/\${sdk}/${PATCHED_MARK}").exists()) {
    throw new GradleException("\${sdk} ${advice}")
  }
}`;

/** Without the patches, Xcode would still build an existing ios/ folder, with the faults that the patches fix. */
const xcodeReminder = `  script_phase :name => 'Lost patches', :execution_position => :before_compile, :script => <<~'SH'
    for sdk in ${Object.keys(sdkPatches).join(' ')}; do
      if [ ! -e "$PROJECT_DIR/../node_modules/$sdk/${PATCHED_MARK}" ]; then
        echo "error: $sdk ${advice}"
        exit 1
      fi
    done
  SH`;

function patchFor(project) {
  patchSdks(join(project.modRequest.projectRoot, 'node_modules'));
  return project;
}

/** Patches the SDKs at prebuild, not in an install script, which npm may skip. */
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
  const reminded = withPodfile(patched, insertBelow(/^target /, 'lost-patches', xcodeReminder));
  return withSettingsGradle(
    reminded,
    insertBelow(/^include ':app'/, 'lost-patches', gradleReminder),
  );
};
