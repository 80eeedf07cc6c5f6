const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

/**
 * Expo's template gives Gradle half a gigabyte of metaspace. Release builds with this many SDKs run out of it and fail.
 */
module.exports = function withGradleMemory(config) {
  return withGradleProperties(config, (project) => {
    const memory = '-Xmx2048m -XX:MaxMetaspaceSize=2048m';
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', memory);
    return project;
  });
};
