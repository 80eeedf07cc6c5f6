/*
 * Looks up the brand, project and survey identifiers under which feedback is collected. Each
 * lookup runs when this module is first loaded, and the constants keep that result for as long as
 * the module lives. So the configuration must be readable before anything imports these names, and
 * a later change isn't picked up here.
 */
import { settingText } from '@/core/configuration/environmentConfig';

export const BRAND_ID = settingText('QUALTRICS_BRAND_ID');
export const PROJECT_ID = settingText('QUALTRICS_PROJECT_ID');

export const SHARE_FEEDBACK_ID = settingText('SHARE_FEEDBACK_ID');
export const WEIGHT_TRACKER_FEEDBACK_ID = settingText('WEIGHT_TRACKER_FEEDBACK_ID');
export const MEAL_TRACKER_FEEDBACK_ID = settingText('MEAL_TRACKER_FEEDBACK_ID');
export const WATER_TRACKER_FEEDBACK_ID = settingText('WATER_TRACKER_FEEDBACK_ID');
export const MOTION_TRACKER_FEEDBACK_ID = settingText('MOTION_TRACKER_FEEDBACK_ID');
export const MIND_TRACKER_FEEDBACK_ID = settingText('MIND_TRACKER_FEEDBACK_ID');
export const SLEEP_TRACKER_FEEDBACK_ID = settingText('SLEEP_TRACKER_FEEDBACK_ID');
export const SURROUNDINGS_TRACKER_FEEDBACK_ID = settingText('SURROUNDINGS_TRACKER_FEEDBACK_ID');
export const APP_INTEGRATIONS_FEEDBACK_ID = settingText('APP_INTEGRATIONS_FEEDBACK_ID');
export const NOTIFICATIONS_FEEDBACK_ID = settingText('NOTIFICATIONS_FEEDBACK_ID');
export const MSWL_FEEDBACK_ID = settingText('MSWL_FEEDBACK_ID');
