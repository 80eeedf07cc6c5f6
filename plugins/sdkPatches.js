const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

/** Left in a patched package; installing the package again takes it away with the patches. */
const PATCHED_MARK = '.patched';

const tealiumSources = 'android/src/main/java/com/tealium/react';

/** React Native's newer modules need C++, which Xcode reads in no file named `.m`. The older ones still work. */
const asOlderModule = [/#ifdef RCT_NEW_ARCH_ENABLED/g, '#if 0'];

/**
 * The lines at which a phone's build stops, and a few that would harm members, by package and file. No patch finds its own
 * result again.
 */
const sdkPatches = {
  'react-native-keychain': {
    version: '11.0.0',
    files: {
      // With it the phone's PIN opens what lies behind the finger, and so does a finger that is enrolled later.
      'android/src/main/java/com/oblador/keychain/cipherStorage/CipherStorageKeystoreRsaEcb.kt': [
        [/ or KeyProperties\.AUTH_DEVICE_CREDENTIAL/g, ''],
      ],
      // One store for the app, not for each start of its JavaScript. Android refuses a second while the first is in use,
      // as by an open question for a finger: no sign-in could be read or kept any more.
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
      // A page asks on the main thread whether it may go on. An answer from another, at the same time, could end the app.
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
        // An iPhone takes a covered screen out of the window, and no view out there knows the height of the clock's bar. The
        // page moved up by it, and down again once it was seen: at each way back, and in each tab.
        [/\(_providerView == nil\)/, '(_providerView == nil || self.window == nil)'],
        // A new page also began beneath the clock, and moved down in one of its next frames.
        [/(\(newData\);\s+\})\);/, '$1, EventQueue::UpdateMode::unstable_Immediate);'],
      ],
    },
  },
  'react-native-screens': {
    version: '4.26.2',
    files: {
      // Android's start asks for news of removed screens from two threads at once, which could end the app. Only the native
      // stack needs them, and this app has none.
      'android/src/main/java/com/swmansion/rnscreens/ScreensModule.kt': [
        [/^ +setupFabric\(\)\n/gm, ''],
      ],
      // A screen that was closed as the member left its tab stayed with Android, and ended the app on the way back there.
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
        // A variable for texts or dictionaries may no longer hold null's own object.
        [/NSDictionary \*(?=\w+ = \[NSNull null\])/g, 'id '],
        [/NSString\* (?=(surveyURL|creativeType) = )/g, 'id '],
        // C's printf takes none of Objective-C's strings.
        [/\bprintf\(@/g, 'NSLog(@'],
      ],
    },
  },
  'react-native-onetrust-cmp': {
    version: '202506.1.0',
    files: {
      // Gone in Gradle 9.
      'android/build.gradle': [[/\.destinationDir\b/g, '.destinationDirectory']],
    },
  },
  'tealium-react-native': {
    version: '2.3.2',
    files: {
      // React Native compiles all Java for 17, and Kotlin refuses to differ from it.
      'android/build.gradle': [[/VERSION_11/g, 'VERSION_17']],
      [`${tealiumSources}/Extensions.kt`]: [
        // Errors since Kotlin 2.1.
        [/\.toLowerCase\(/g, '.lowercase('],
        [/\.toUpperCase\(/g, '.uppercase('],
        // React Native's maps now say that they can hold null.
        [/\.toHashMap\(\)\)/g, '.toHashMap() as Map<String, Any>?)'],
      ],
      // No longer a property of React Native's modules.
      [`${tealiumSources}/TealiumReact.kt`]: [
        [/ currentActivity\?/g, ' reactContext.currentActivity?'],
      ],
    },
  },
  'react-native-marketingcloudsdk': {
    version: '8.0.0',
    files: {
      'android/build.gradle': [
        // Gone in Gradle 9, and with it the home of these old build tools. The app brings its own.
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
