const { withMainActivity } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const clearing = `    // On Android 12 and 13 a launch screen that the app itself fades out stays for good once the member has left under it.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) splashScreen.clearOnExitAnimationListener()`;

/** Has these phones take the launch screen away themselves. Expo's SDK asks for the fading at each start. */
module.exports = function withoutSplashExitListener(config) {
  return withMainActivity(config, insertBelow(/super\.onCreate\(/, 'launch-screen', clearing));
};
