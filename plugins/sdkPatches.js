const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

/** Marks a package as patched. Reinstalling the package removes this file together with the patches. */
const PATCHED_MARK = '.patched';

const tealiumSources = 'android/src/main/java/com/tealium/react';

/**
 * An SDK's code for React Native's New Architecture needs C++, which Xcode doesn't compile in `.m` files. This selects
 * the SDK's older code, which still works.
 */
const asOlderModule = [/#ifdef RCT_NEW_ARCH_ENABLED/g, '#if 0'];

/**
 * Replacements by package and file, for lines that break a phone's build and a few that would harm members. No pattern
 * matches its own result, so that patching again changes nothing.
 */
const sdkPatches = {
  'react-native-keychain': {
    version: '11.0.0',
    files: {
      // Removes a flag with which the phone's PIN also unlocks what the fingerprint protects, and so does a finger that
      // is enrolled later.
      'android/src/main/java/com/oblador/keychain/cipherStorage/CipherStorageKeystoreRsaEcb.kt': [
        [/ or KeyProperties\.AUTH_DEVICE_CREDENTIAL/g, ''],
      ],
      // Creates one DataStore for the app, not one for each start of its JavaScript. Android refuses a second while the
      // first is in use, for example by an open fingerprint prompt. The session could then no longer be read or stored.
      'android/src/main/java/com/oblador/keychain/DataStorePrefsStorage.kt': [
        [
          /private val (Context\.prefs.*?)::sharedPreferencesMigration,\s+scope = coroutineScope,\s+\)/s,
          'private companion object { val $1{ listOf(SharedPreferencesMigration(it, KEYCHAIN_DATA)) }) }',
        ],
      ],
    },
  },
  'react-native-webview': {
    version: '13.16.1',
    files: {
      // A web page asks on the main thread whether it may load. An answer from another thread at the same time could
      // crash the app.
      'apple/RNCWebViewModule.mm': [
        [
          /^ +(\[\[RNCWebViewDecisionManager getInstance\].*)/m,
          '    dispatch_async(dispatch_get_main_queue(), ^{ $1 });',
        ],
      ],
    },
  },
  'react-native-safe-area-context': {
    version: '5.7.0',
    files: {
      'ios/Fabric/RNCSafeAreaViewComponentView.mm': [
        // iOS removes a covered screen from the window, and outside the window a view has no safe area. The page moved
        // up by the status bar's height, and down again once it was visible: on each way back, and in each tab.
        [/\(_providerView == nil\)/, '(_providerView == nil || self.window == nil)'],
        // Applies the safe area immediately. Otherwise a new page began beneath the status bar, and moved down in one
        // of its next frames.
        [/(\(newData\);\s+\})\);/, '$1, EventQueue::UpdateMode::unstable_Immediate);'],
      ],
    },
  },
  'react-native-screens': {
    version: '4.26.2',
    files: {
      // When the app starts, two threads subscribe to removed screens at the same time, which could crash it. Only the
      // native stack needs this subscription, and this app has none.
      'android/src/main/java/com/swmansion/rnscreens/ScreensModule.kt': [
        [/^ +setupFabric\(\)\n/gm, ''],
      ],
      // A screen that closed as the member left its tab stayed in Android's fragment manager, and crashed the app when
      // the member returned to the tab.
      'android/src/main/java/com/swmansion/rnscreens/ScreenContainer.kt': [
        [
          /(fragment\.screen\.container) === this\)/,
          '($1 === this || ($1 == null && fragment.id == id)))',
        ],
      ],
    },
  },
  'react-native-qualtrics': {
    version: '2.5.0',
    files: {
      'ios/RNQualtricsDigital.h': [asOlderModule],
      'ios/RNQualtricsDigital.m': [
        asOlderModule,
        // A variable of type NSString or NSDictionary may no longer hold NSNull.
        [/NSDictionary \*(?=\w+ = \[NSNull null\])/g, 'id '],
        [/NSString\* (?=(surveyURL|creativeType) = )/g, 'id '],
        // C's `printf` doesn't accept Objective-C strings.
        [/\bprintf\(@/g, 'NSLog(@'],
      ],
    },
  },
  'react-native-onetrust-cmp': {
    version: '202506.1.0',
    files: {
      // Gradle 9 no longer has `destinationDir`.
      'android/build.gradle': [[/\.destinationDir\b/g, '.destinationDirectory']],
    },
  },
  'tealium-react-native': {
    version: '2.3.2',
    files: {
      // React Native compiles all Java for version 17, and Kotlin must have the same target.
      'android/build.gradle': [[/VERSION_11/g, 'VERSION_17']],
      [`${tealiumSources}/Extensions.kt`]: [
        // Both functions are errors since Kotlin 2.1.
        [/\.toLowerCase\(/g, '.lowercase('],
        [/\.toUpperCase\(/g, '.uppercase('],
        // The type of React Native's maps now allows null values.
        [/\.toHashMap\(\)\)/g, '.toHashMap() as Map<String, Any>?)'],
      ],
      // React Native's modules no longer have the property `currentActivity`.
      [`${tealiumSources}/TealiumReact.kt`]: [
        [/ currentActivity\?/g, ' reactContext.currentActivity?'],
      ],
    },
  },
  'react-native-marketingcloudsdk': {
    version: '8.0.0',
    files: {
      'android/build.gradle': [
        // Gradle 9 no longer has `jcenter()`, from which these old build tools came. The app brings its own.
        [/jcenter\(\)/g, 'mavenCentral()'],
        [/classpath 'com\.android\.tools\.build:gradle:3\.4\.1'/g, ''],
      ],
    },
  },
};

function patchSdks(packagesFolder) {
  for (const [name, { version, files }] of Object.entries(sdkPatches)) {
    const pathOf = (file) => join(packagesFolder, name, file);
    const installed = JSON.parse(readFileSync(pathOf('package.json'), 'utf8')).version;
    if (installed !== version) {
      throw new Error(
        `${name} is at ${installed}, but its patches were made for ${version}. ` +
          'See which of them it still needs, and say so in plugins/sdkPatches.js.',
      );
    }
    for (const [file, patches] of Object.entries(files)) {
      const source = readFileSync(pathOf(file), 'utf8');
      const patched = patches.reduce((text, [fault, mend]) => text.replace(fault, mend), source);
      writeFileSync(pathOf(file), patched);
    }
    writeFileSync(pathOf(PATCHED_MARK), '');
  }
}

module.exports = { PATCHED_MARK, patchSdks, sdkPatches };
