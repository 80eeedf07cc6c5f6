const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingReceiver';

/**
 * It has each push message start the app's JavaScript, which then finds no window to ask for the height of the phone's
 * clock: once the member opens the app, every header lies beneath it. Android shows the messages by itself.
 */
module.exports = function withoutPushReceiver(config) {
  return withAndroidManifest(config, (project) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const others = (application.receiver ?? []).filter(({ $ }) => $['android:name'] !== name);
    application.receiver = [...others, { $: { 'android:name': name, 'tools:node': 'remove' } }];
    return project;
  });
};
