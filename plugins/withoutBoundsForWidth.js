const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * Since Android 15 texts break their lines by what the letters cover, while React Native measures them by their spacing.
 * A "J", an "f" or a slanted letter reaches further: the last word then went into a line for which there was no room.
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
