const { withMainActivity } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const forgetting = `    // Back from the list of recent apps, Android repeats the link that once started the app.
    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }`;

const keeping = `  /** A link may come before React Native listens, as after Android has ended the app. It then asks for this intent. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android goes on handing out the link that first started the app: to a member who follows a newer one, and at each
 * return after the phone has ended the app.
 */
module.exports = function withLatestDeepLink(config) {
  const withoutOldest = withMainActivity(
    config,
    insertBelow(/fun onCreate\(/, 'old-link', forgetting),
  );
  return withMainActivity(withoutOldest, insertBelow(/^class MainActivity/, 'new-link', keeping));
};
