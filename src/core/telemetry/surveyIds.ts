import { type BuildSetting, environmentConfig } from '@/core/configuration/environmentConfig';

function surveyId(key: BuildSetting): string {
  return environmentConfig.getVariable(key) ?? '';
}

export const BRAND_ID = surveyId('QUALTRICS_BRAND_ID');
export const PROJECT_ID = surveyId('QUALTRICS_PROJECT_ID');

export const SHARE_FEEDBACK_ID = surveyId('SHARE_FEEDBACK_ID');
export const WEIGHT_TRACKER_FEEDBACK_ID = surveyId('WEIGHT_TRACKER_FEEDBACK_ID');
export const MEAL_TRACKER_FEEDBACK_ID = surveyId('MEAL_TRACKER_FEEDBACK_ID');
export const WATER_TRACKER_FEEDBACK_ID = surveyId('WATER_TRACKER_FEEDBACK_ID');
export const MOTION_TRACKER_FEEDBACK_ID = surveyId('MOTION_TRACKER_FEEDBACK_ID');
export const MIND_TRACKER_FEEDBACK_ID = surveyId('MIND_TRACKER_FEEDBACK_ID');
export const SLEEP_TRACKER_FEEDBACK_ID = surveyId('SLEEP_TRACKER_FEEDBACK_ID');
export const SURROUNDINGS_TRACKER_FEEDBACK_ID = surveyId('SURROUNDINGS_TRACKER_FEEDBACK_ID');
export const APP_INTEGRATIONS_FEEDBACK_ID = surveyId('APP_INTEGRATIONS_FEEDBACK_ID');
export const NOTIFICATIONS_FEEDBACK_ID = surveyId('NOTIFICATIONS_FEEDBACK_ID');
export const MSWL_FEEDBACK_ID = surveyId('MSWL_FEEDBACK_ID');
