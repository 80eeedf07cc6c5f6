import Constants from 'expo-constants';

/** The settings that app.config.ts took from the environment when this build was made. */
export function readBuildSetting(key: string): string | undefined {
  const settings: Record<string, string | undefined> | undefined =
    Constants.expoConfig?.extra?.settings;
  return settings?.[key];
}
