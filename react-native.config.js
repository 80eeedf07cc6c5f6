const { existsSync } = require('node:fs');

const firebase = ['app', 'analytics', 'crashlytics', 'messaging', 'perf', 'remote-config'];
const hasGoogleFiles = existsSync('GoogleService-Info.plist') && existsSync('google-services.json');
const leftOut = { platforms: { ios: null, android: null } };

/** Without Google's two files there is no Firebase project to talk to, and its native part would stop the build. */
module.exports = {
  dependencies: hasGoogleFiles
    ? {}
    : Object.fromEntries(firebase.map((name) => [`@react-native-firebase/${name}`, leftOut])),
};
