import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  number,
  optional,
  orNothingYet,
  type Read,
  record,
  text,
  withFallback,
} from '@/core/http/shapes';

/** What the tracker back end keeps of the member. */
const trackerUser = record({
  /** Null or missing for a member who never chose: that is metric. */
  is_imperial: orNothingYet(boolean, false),
  meal_notifications_enabled: withFallback(boolean, false),
  /** The energy that the member spends in a day, in calories. */
  tee: optional(number),
  /** Whether the member takes weight-loss medication: "Yes", "No", "Interested" or empty. */
  mswl: optional(text),
  /** 1 to 5 */
  activity_level_id: optional(number),
});
export type TrackerUser = Read<typeof trackerUser>;

/** The response to a change. Null means metric; if the field is missing, the units are unknown and this throws. */
const changedUnits = record({
  is_imperial: (value, place) => value !== null && boolean(value, place),
});
export type ChangedUnits = Read<typeof changedUnits>;

class UnitsSettingsServiceImpl {
  getUserProfile = (silent?: boolean) =>
    healthyHabitsAPI.reading(envelope(trackerUser)).get('user', {}, { silent });

  updateUserProfile = (isImperial: boolean) =>
    healthyHabitsAPI.reading(envelope(changedUnits)).patch('user', { is_imperial: isImperial });
}

export const unitsSettingsService = new UnitsSettingsServiceImpl();
