const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * A Bluetooth keyboard, mouse or ring that connects or disconnects also changes Android's `navigation` configuration.
 * Unless the app declares that it handles this change, Android recreates the activity, and text being typed is lost.
 */
module.exports = function withConfigChanges(config) {
  return withAndroidManifest(config, (project) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = new Set($['android:configChanges'].split('|'));
    $['android:configChanges'] = [...changes.add('navigation')].join('|');
    return project;
  });
};
