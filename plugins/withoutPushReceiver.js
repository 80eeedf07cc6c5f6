const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingReceiver';

/**
 * It has each push message start the app's JavaScript in the background, though Android shows the messages by itself.
 * The sign-in may be renewed there, and lost where Android ends the app before it is stored.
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
