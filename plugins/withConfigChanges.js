const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * A Bluetooth keyboard, mouse or ring that comes or goes also changes Android's way of navigation. The app doesn't mind,
 * but unless it says so, Android builds its window anew, and what is being typed is lost.
 */
module.exports = function withConfigChanges(config) {
  return withAndroidManifest(config, (project) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = new Set($['android:configChanges'].split('|'));
    $['android:configChanges'] = [...changes.add('navigation')].join('|');
    return project;
  });
};
