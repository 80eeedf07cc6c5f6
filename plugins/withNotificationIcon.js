const { readFileSync } = require('node:fs');
const withAndroidFile = require('./withAndroidFile');

/** Beside a message Android shows an icon's outline in one colour. Of the app's own icon that leaves a full disc. */
module.exports = function withNotificationIcon(config) {
  const icon = readFileSync(require.resolve('../src/assets/app/notification.png'));
  return withAndroidFile(config, 'res/drawable-xxxhdpi/notification_icon.png', icon);
};
