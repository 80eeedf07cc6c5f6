const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Sets attributes of `<application>` in Android's manifest. They override those in the SDKs' own manifests. */
module.exports = function withAppAttributes(config, attributes) {
  return withAndroidManifest(config, (project) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$;
    const earlier = app['tools:replace']?.split(',') ?? [];
    const ours = new Set([...earlier, ...Object.keys(attributes)]);
    Object.assign(app, attributes, { 'tools:replace': Array.from(ours).join(',') });
    return project;
  });
};
