import { mockStates, type State } from '@/core/configuration/states';
import type { RemoteParameters } from '@/platform/remoteConfig/types';
import { getPermissionToUseFeature } from './versions';

export interface UpdateNote {
  title: string;
  message: string;
  items?: string[];
}

export interface NewFeatureMessage {
  title: string;
  description: string;
  buttonName: string;
  redirectScreens: string[];
  /** The app version with which the feature begins. */
  appVersion: string;
}

interface Ratings {
  minimum_rate_launch_times: number;
  /** In minutes. */
  time_spent_on_app: number;
}

const defaultRatings: Ratings = { minimum_rate_launch_times: 10, time_spent_on_app: 10 };

/** What the programme can change without a new build. A JSON text that can't be read fails the whole record. */
export function createRemoteConfigRecord(parameters: RemoteParameters) {
  const isTrue = (name: string) => parameters[name] === 'true';
  const isReached = (name: string) => getPermissionToUseFeature(parameters[name]);
  const parse = <Value>(name: string, fallback: Value): Value => {
    const text = parameters[name];
    return text ? JSON.parse(text) : fallback;
  };
  return {
    buildNumber: parameters.build_number ?? '0',
    lastForcedBuildNumber: parameters.last_forced_build_number ?? '0',
    updateType: parameters.update_type ?? '',
    // Unlike the other lists, an empty text is a mistake here.
    updateNotes: JSON.parse(parameters.update_notes ?? '[]') as UpdateNote[],
    ratings: parse('ratings', defaultRatings),
    states: parse<readonly State[]>('states', mockStates),
    allowMissingPackage: isTrue('ff_missing_package'),
    allowCancelOrder: isTrue('ff_cancel_order_case'),
    showLegacyMealTracker: isTrue('ff_legacy_meal_tracker'),
    showNewMealTracker: isTrue('ff_meal_tracker'),
    showAppleHealth: isReached('ff_apple_health'),
    showGoogleFit: isReached('ff_google_fit'),
    showTee: isReached('ff_tee'),
    showNotifications: isReached('ff_push_notifications'),
    showMealNotifications: isReached('ff_push_notifications_meal'),
    newFeaturePopup: parse<NewFeatureMessage | null>('new_feature_message', null),
    showNotificationsForCoachOnly: isReached('ff_push_notifications_for_coach_only'),
    createAccountLink: parameters.create_account_link ?? '',
    showJournaling: isReached('ff_journaling'),
    showJournalingPhase2: isReached('ff_journaling_phase_2'),
    showNutritionTrackingTee: isReached('ff_nutrition_tracking_tee'),
  };
}

export type RemoteConfigRecord = ReturnType<typeof createRemoteConfigRecord>;
