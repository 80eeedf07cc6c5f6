const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** A Bluetooth keyboard, mouse or ring that comes or goes also changes the navigation. */
const followed = ['navigation', 'fontScale'];

/**
 * Android builds the app's window anew after each change of the phone that the app doesn't say it follows by itself.
 * What is being typed would be lost with it.
 */
module.exports = function withLastingActivity(config) {
  return withAndroidManifest(config, (project) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = new Set([...$['android:configChanges'].split('|'), ...followed]);
    $['android:configChanges'] = [...changes].join('|');
    return project;
  });
};
