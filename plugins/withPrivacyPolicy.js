const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const activity = (address) => `package com.corvanta.kelvora

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.os.Bundle

class PrivacyPolicyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    startActivity(Intent(Intent.ACTION_VIEW, Uri.parse("${address}")))
    finish()
  }
}
`;

const onAction = (name, ...categories) => ({
  action: [{ $: { 'android:name': name } }],
  category: categories.map((category) => ({ $: { 'android:name': category } })),
});

/**
 * Health Connect's permission dialog has a link to the app's privacy policy. The SDK makes this link open the app
 * itself, which would close the dialog unanswered and show no policy.
 */
module.exports = function withPrivacyPolicy(config) {
  const address = `${config.extra.settings.LINK_ENV}/us/en/privacy-policy`;
  const file = 'java/com/corvanta/kelvora/PrivacyPolicyActivity.kt';
  const withActivity = withAndroidFile(config, file, activity(address));

  return withAndroidManifest(withActivity, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const name = '.PrivacyPolicyActivity';
    const others = application.activity.filter(({ $ }) => $['android:name'] !== name);
    const exported = { 'android:exported': 'true' };
    application.activity = [
      ...others,
      {
        $: { 'android:name': name, ...exported, 'android:theme': '@android:style/Theme.NoDisplay' },
        // For Android 13 and older.
        'intent-filter': [onAction('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE')],
      },
    ];
    application['activity-alias'] = [
      {
        $: {
          'android:name': 'ViewPermissionUsageActivity',
          ...exported,
          'android:targetActivity': name,
          'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
        },
        'intent-filter': [
          onAction(
            'android.intent.action.VIEW_PERMISSION_USAGE',
            'android.intent.category.HEALTH_PERMISSIONS',
          ),
        ],
      },
    ];
    return project;
  });
};
