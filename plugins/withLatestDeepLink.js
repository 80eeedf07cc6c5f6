const { withMainActivity } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const forgetting = `    // When the app is reopened from the list of recent apps, Android repeats the deep link that once started it.
    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }`;

const keeping = `  /**
   * A deep link may arrive before React Native listens, for example after Android has killed the app. React Native then
   * reads the link from the activity's intent.
   */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Without this, Android keeps handing out the deep link that first started the app: when the member follows a newer
 * one, and on each return after Android has killed the app.
 */
module.exports = function withLatestDeepLink(config) {
  const withoutOldest = withMainActivity(
    config,
    insertBelow(/fun onCreate\(/, 'old-link', forgetting),
  );
  return withMainActivity(withoutOldest, insertBelow(/^class MainActivity/, 'new-link', keeping));
};
