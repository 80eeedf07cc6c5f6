const withAndroidFile = require('./withAndroidFile');
const withAppAttributes = require('./withAppAttributes');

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

/** Keeps the app's data out of Android's backups and out of transfers to a new phone. */
module.exports = function withoutBackup(config) {
  return withAppAttributes(withAndroidFile(config, 'res/xml/no_backup.xml', rules), {
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/no_backup',
  });
};
