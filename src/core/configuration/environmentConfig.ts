/*
 * Names the settings a build can have and reads them as text or as a switch. Both helpers go
 * through the one shared object, which passes the key on to the platform's reader. A key outside
 * the union doesn't compile.
 */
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
  | OwnSetting;

/** URLs, accounts and identifiers of outside services: each build brings its own. */
type OwnSetting =
  | 'PRODUCTION_LINK_ENV'
  | 'SELLER_TAX_ACCOUNT'
  | 'MESSAGING_NUMBER'
  | 'TEST_MESSAGING_NUMBER'
  | 'SUPPORT_PHONE_TEXT'
  | 'SUPPORT_PHONE_NUMBER'
  | 'CARRIER_ROOT'
  | 'CARRIER_STORES_ROOT'
  | 'CARRIER_TRACKING_ROOT'
  | 'GOOGLE_DATA_POLICY_LINK'
  | 'APP_STORE_LINK'
  | 'PLAY_STORE_LINK'
  | 'CATALOGUE_USER_ID'
  | 'REMOTE_CONFIG_ROOT'
  | 'LOG_COLLECTOR_ROOT'
  | 'ADDRESS_VERIFICATION_ROOT'
  | 'ADDRESS_VERIFICATION_ID'
  | 'TEALIUM_ACCOUNT'
  | 'TEALIUM_PROFILE'
  | 'ONETRUST_HOST'
  | 'ONETRUST_IOS_ID'
  | 'ONETRUST_ANDROID_ID'
  | 'TEALIUM_SDK_ID'
  | 'FIREBASE_SDK_ID'
  | 'FULLSTORY_SDK_ID'
  | 'FIREBASE_PERFORMANCE_SDK_ID'
  | 'QUALTRICS_SDK_ID'
  | 'QUALTRICS_BRAND_ID'
  | 'QUALTRICS_PROJECT_ID'
  | SurveySetting;

type SurveySetting =
  | 'SHARE_FEEDBACK_ID'
  | 'WEIGHT_TRACKER_FEEDBACK_ID'
  | 'MEAL_TRACKER_FEEDBACK_ID'
  | 'WATER_TRACKER_FEEDBACK_ID'
  | 'MOTION_TRACKER_FEEDBACK_ID'
  | 'MIND_TRACKER_FEEDBACK_ID'
  | 'SLEEP_TRACKER_FEEDBACK_ID'
  | 'SURROUNDINGS_TRACKER_FEEDBACK_ID'
  | 'APP_INTEGRATIONS_FEEDBACK_ID'
  | 'NOTIFICATIONS_FEEDBACK_ID'
  | 'MSWL_FEEDBACK_ID';

class EnvironmentConfig {
  getVariable(key: BuildSetting): string | undefined {
    return readBuildSetting(key);
  }
}

/**
 * Tests replace getVariable on this very object. Code that called readBuildSetting directly would
 * bypass their fake values.
 */
export const environmentConfig = new EnvironmentConfig();

/** Returns an empty string for a setting that the build lacks. */
export function settingText(key: BuildSetting): string {
  // Only a missing setting becomes the empty string. Module constants built from this are read
  // once, on import, so a later fake doesn't change them.
  return environmentConfig.getVariable(key) ?? '';
}

/**
 * A missing setting or another spelling, such as "true", counts as off.
 */
export function isSwitchOn(key: BuildSetting): boolean {
  return environmentConfig.getVariable(key) === 'TRUE';
}
