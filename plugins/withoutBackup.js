const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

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

function withRulesFile(config) {
  return withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'no_backup.xml'), rules);
      return project;
    },
  ]);
}

/** What the app keeps of a member stays on this Android phone, whatever an SDK's own manifest wishes. */
module.exports = function withoutBackup(config) {
  return withAndroidManifest(withRulesFile(config), (project) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(manifest).$, {
      'android:dataExtractionRules': '@xml/no_backup',
      'tools:replace': 'android:allowBackup,android:dataExtractionRules',
    });
    return project;
  });
};
