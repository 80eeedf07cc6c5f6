const { withMainActivity } = require('expo/config-plugins');

const start = 'super.onCreate(null)';

const addition = `
    // On Android 12 and 13 a launch screen that the app itself fades out stays for good once the member has left under it.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) splashScreen.clearOnExitAnimationListener()`;

/** Has these phones take the launch screen away themselves. Expo's SDK asks for the fading at each start. */
module.exports = function withPassingLaunchScreen(config) {
  return withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    // An android/ folder that is there already has it.
    if (!contents.includes(addition)) {
      project.modResults.contents = contents.replace(start, start + addition);
    }
    return project;
  });
};
