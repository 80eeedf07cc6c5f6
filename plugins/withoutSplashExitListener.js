const { withMainActivity } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const clearing = `    // On Android 12 and 13, a splash screen that the app itself fades out stays for good if the member leaves the app
    // while it shows.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) splashScreen.clearOnExitAnimationListener()`;

/** Lets Android 12 and 13 remove the splash screen themselves. Expo's SDK sets its own fade-out at each start. */
module.exports = function withoutSplashExitListener(config) {
  return withMainActivity(config, insertBelow(/super\.onCreate\(/, 'launch-screen', clearing));
};
