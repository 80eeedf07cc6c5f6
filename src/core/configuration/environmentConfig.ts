import { readBuildSetting } from '@/platform/buildSettings/buildSettings';

export type BuildSetting =
  | 'LINK_ENV'
  | 'EAPI_ROOT'
  | 'AUTHORIZATION'
  | 'GT_API_ROOT'
  | 'HEALTHY_HABITS_ROOT'
  | 'HEALTH_PROFILE_ROOT'
  | 'SPLUNK_KEY'
  | 'FF_ALLOW_SFMC'
  | 'QA_AUTOMATION_BUILD'
  | 'USE_QA_ACCESSIBILITY_IDS'
  | 'isAlphaNavigationEnabled'
  | OwnSetting;

/** Addresses, accounts and identifiers of outside services: each build brings its own. */
type OwnSetting =
  | 'PRODUCTION_LINK_ENV'
  | 'REMOTE_CONFIG_ROOT'
  | 'LOG_COLLECTOR_ROOT'
  | 'TEALIUM_ACCOUNT'
  | 'TEALIUM_PROFILE'
  | 'ONETRUST_HOST'
  | 'ONETRUST_IOS_ID'
  | 'ONETRUST_ANDROID_ID';

class EnvironmentConfig {
  getVariable(key: BuildSetting): string | undefined {
    return readBuildSetting(key);
  }
}

export const environmentConfig = new EnvironmentConfig();

export function isSwitchOn(key: BuildSetting): boolean {
  return environmentConfig.getVariable(key) === 'TRUE';
}
