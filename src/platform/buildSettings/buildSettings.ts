const settings: Record<string, string | undefined> = JSON.parse(
  process.env.EXPO_PUBLIC_BUILD_SETTINGS ?? '{}',
);

/** The settings that app.config.ts took from the environment when this bundle was made. */
export function readBuildSetting(key: string): string | undefined {
  return settings[key];
}
