const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * Since Android 15, texts wrap by the area that their letters cover, while React Native measures them by letter
 * spacing. A "J", an "f" or a slanted letter covers more: the last word then wrapped onto a line that had no room.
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
