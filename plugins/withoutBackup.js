const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const everything = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

/** Since Android 12 `allowBackup` no longer keeps the data from moving to a new phone; only rules do. */
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${everything}
  </cloud-backup>
  <device-transfer>
${everything}
  </device-transfer>
</data-extraction-rules>
`;

/** What the app keeps of a member stays on this Android phone, whatever an SDK's own manifest wishes. */
module.exports = function withoutBackup(config) {
  const withRules = withAndroidFile(config, 'res/xml/no_backup.xml', rules);
  return withAndroidManifest(withRules, (project) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$, {
      'android:dataExtractionRules': '@xml/no_backup',
      'tools:replace': 'android:allowBackup,android:dataExtractionRules',
    });
    return project;
  });
};
