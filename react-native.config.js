const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getConfig } = require('expo/config');

// Expo reads it for the projects and the bundle, but not for this list of native parts.
const settingsFile = join(__dirname, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

const { extra, ios } = getConfig(__dirname).exp;
const { settings } = extra;
const firebase = ['app', 'analytics', 'crashlytics', 'messaging', 'perf', 'remote-config'];

/** What the native part of an SDK can't do without. */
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

/** Apple Health, and what it alone stands on. */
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
    // An iPhone's own sheet takes a picture with the text.
    ['react-native-share', { platforms: { ios: null } }],
  ]),
};
