const { withMainActivity } = require('expo/config-plugins');

const addition = `
  /** A link may come before React Native listens, as after Android has ended the app. It then asks for this intent. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

const start = 'super.onCreate(null)';

const forgetting = `// Back from the list of recent apps, Android repeats the link that once started the app.
    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }
    ${start}`;

/**
 * Android goes on handing out the link that first started the app: to a member who follows a newer one, and at each
 * return after the phone has ended the app.
 */
module.exports = function withNewestLink(config) {
  return withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    // An android/ folder that is there already has it.
    if (!contents.includes(addition)) {
      project.modResults.contents = contents.replace(start, forgetting).replace(/\}\s*$/, addition);
    }
    return project;
  });
};
