const { readFileSync } = require('node:fs');
const withAndroidFile = require('./withAndroidFile');

/**
 * In a notification, Android shows an icon's silhouette in one colour. The app's own icon would become a plain disc.
 */
module.exports = function withNotificationIcon(config) {
  const icon = readFileSync(require.resolve('../src/assets/app/notification.png'));
  return withAndroidFile(config, 'res/drawable-xxxhdpi/notification_icon.png', icon);
};
