/*
 * Turns the text parameters of the remote configuration into one typed record. Flags are on only
 * for the exact text "true", features with a minimum version go through
 * `getPermissionToUseFeature`, and the rest is plain text or JSON that is checked against a shape.
 * JSON of the wrong shape gives way to a fallback, but text that can't be parsed throws, and then
 * no record is made at all.
 */
import { mockStates, type State } from '@/core/configuration/states';
import {
  list,
  listOrEmpty,
  number,
  optional,
  type Read,
  record,
  type Shape,
  text,
  withFallback,
} from '@/core/http/shapes';
import type { RemoteParameters } from '@/platform/remoteConfig/types';
import { getPermissionToUseFeature } from './versions';

const updateNote = record({ title: text, message: text, items: optional(list(text)) });
/**
 * Derived from the shape, so the check and the type can't drift apart.
 */
export type UpdateNote = Read<typeof updateNote>;

const newFeatureMessage = record({
  title: text,
  description: text,
  buttonName: text,
  redirectScreens: listOrEmpty(text),
  /** The app version with which the feature begins. */
  appVersion: text,
});
export type NewFeatureMessage = Read<typeof newFeatureMessage>;

const ratings = record({
  minimum_rate_launch_times: number,
  /** In minutes. */
  time_spent_on_app: number,
});

/**
 * Stands in for the whole object when `ratings` is left out, empty or of the wrong shape.
 */
const defaultRatings: Read<typeof ratings> = {
  minimum_rate_launch_times: 10,
  time_spent_on_app: 10,
};

const states: Shape<readonly State[]> = list(record({ label: text, value: text }));

/** The settings that can be changed without a new build. Throws if a parameter that holds JSON can't be parsed. */
export function createRemoteConfigRecord(parameters: RemoteParameters) {
  // Case matters: "TRUE" is off, and so is a parameter that is left out.
  const isTrue = (name: string) => parameters[name] === 'true';
  // The opposite default of `isTrue`: a parameter that is left out or empty turns the feature on.
  // A text such as "off" turns it off.
  const isReached = (name: string) => getPermissionToUseFeature(parameters[name]);
  // `||` also catches an empty string, which `JSON.parse` would refuse. It becomes "null", which
  // parses to null, fails the check and yields the fallback.
  const parse = <Value>(name: string, shape: Shape<Value>, fallback: Value) =>
    withFallback(shape, fallback)(JSON.parse(parameters[name] || 'null'), name);
  return {
    buildNumber: parameters.build_number ?? '0',
    lastForcedBuildNumber: parameters.last_forced_build_number ?? '0',
    updateType: parameters.update_type ?? '',
    // Unlike in the other lists, an empty string is an error here: `JSON.parse` throws.
    updateNotes: listOrEmpty(updateNote)(
      JSON.parse(parameters.update_notes ?? '[]'),
      'update_notes',
    ),
    ratings: parse('ratings', ratings, defaultRatings),
    states: parse('states', states, mockStates),
    allowMissingPackage: isTrue('ff_missing_package'),
    allowCancelOrder: isTrue('ff_cancel_order_case'),
    showLegacyMealTracker: isTrue('ff_legacy_meal_tracker'),
    showNewMealTracker: isTrue('ff_meal_tracker'),
    showAppleHealth: isReached('ff_apple_health'),
    showGoogleFit: isReached('ff_google_fit'),
    showTee: isReached('ff_tee'),
    showNotifications: isReached('ff_push_notifications'),
    showMealNotifications: isReached('ff_push_notifications_meal'),
    newFeaturePopup: parse<NewFeatureMessage | null>(
      'new_feature_message',
      newFeatureMessage,
      null,
    ),
    showNotificationsForCoachOnly: isReached('ff_push_notifications_for_coach_only'),
    createAccountLink: parameters.create_account_link ?? '',
    showJournaling: isReached('ff_journaling'),
    showJournalingPhase2: isReached('ff_journaling_phase_2'),
    showNutritionTrackingTee: isReached('ff_nutrition_tracking_tee'),
  };
}

export type RemoteConfigRecord = ReturnType<typeof createRemoteConfigRecord>;
