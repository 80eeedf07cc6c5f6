const { getConfig } = require('expo/config');

const { extra, ios } = getConfig(__dirname).exp;
const { settings } = extra;
const firebase = ['app', 'analytics', 'crashlytics', 'messaging', 'perf', 'remote-config'];

/** What the native part of an SDK can't do without. */
const needs = {
  ...Object.fromEntries(
    firebase.map((name) => [`@react-native-firebase/${name}`, ios.googleServicesFile]),
  ),
  '@fullstory/react-native': process.env.FULLSTORY_ORG,
  'react-native-marketingcloudsdk': settings.FF_ALLOW_SFMC === 'TRUE',
  'react-native-onetrust-cmp': settings.ONETRUST_HOST,
  'react-native-qualtrics': settings.QUALTRICS_BRAND_ID,
  'tealium-react-native': settings.TEALIUM_ACCOUNT,
};

const missing = Object.keys(needs).filter((name) => !needs[name]);

/** A phone's build stops at an SDK that lacks it, so such an SDK is left out. */
module.exports = {
  dependencies: Object.fromEntries(
    missing.map((name) => [name, { platforms: { ios: null, android: null } }]),
  ),
};
