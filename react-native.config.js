const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getConfig } = require('expo/config');

// Expo loads `.env` for prebuild and for the bundle, but not for autolinking, which reads this file.
const settingsFile = join(__dirname, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

const { extra, ios } = getConfig(__dirname).exp;
const { settings } = extra;
const firebase = ['app', 'analytics', 'crashlytics', 'messaging', 'perf', 'remote-config'];

/** The setting or file that each SDK's native code needs. */
const needs = {
  ...Object.fromEntries(
    firebase.map((name) => [`@react-native-firebase/${name}`, ios.googleServicesFile]),
  ),
  '@fullstory/react-native': settings.FULLSTORY_ORG,
  'react-native-marketingcloudsdk': settings.FF_ALLOW_SFMC === 'TRUE',
  'react-native-onetrust-cmp': settings.ONETRUST_HOST,
  'react-native-qualtrics': settings.QUALTRICS_BRAND_ID,
  'tealium-react-native': settings.TEALIUM_ACCOUNT,
};

const missing = Object.keys(needs).filter((name) => !needs[name]);

/** The SDK for Apple Health, and the packages that only this SDK needs. */
const iosOnly = [
  '@kingstinct/react-native-healthkit',
  '@react-native-healthkit/core',
  'react-native-nitro-modules',
];

/** A phone's build stops at an SDK that lacks what it needs, so such an SDK is left out. */
module.exports = {
  dependencies: Object.fromEntries([
    ...missing.map((name) => [name, { platforms: { ios: null, android: null } }]),
    ...iosOnly.map((name) => [name, { platforms: { android: null } }]),
    // Only Android needs this SDK: React Native's own share sheet on iOS takes a picture along with the text.
    ['react-native-share', { platforms: { ios: null } }],
  ]),
};
