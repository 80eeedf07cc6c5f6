const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * Since Android 15, texts wrap by the area that their letters cover, while React Native measures the letters' advance
 * widths. A "J", an "f" or a slanted letter covers more than that. The last word then wrapped onto another line, for
 * which React Native had left no room.
 */
module.exports = function withoutBoundsForWidth(config) {
  return withAndroidStyles(config, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return project;
  });
};
