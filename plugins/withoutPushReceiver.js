const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const name = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingReceiver';

/**
 * Removes Firebase's receiver. It starts the app's JavaScript in the background for each push message, though Android
 * shows the messages by itself. The session may be renewed there, and is lost if Android kills the app before the new
 * one is stored.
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
