import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  number,
  optional,
  type Read,
  record,
  type Shape,
  text,
  withFallback,
} from '@/core/http/shapes';

/** Null for a member who never chose: that is metric. One that is missing tells nothing. */
const isImperial: Shape<boolean> = (value, place) => value !== null && boolean(value, place);

/** What the tracker back end keeps of the member. */
const trackerUser = record({
  is_imperial: isImperial,
  meal_notifications_enabled: withFallback(boolean, false),
  /** The energy that the member spends in a day, in calories. */
  tee: optional(number),
  /** Whether the member takes weight-loss medication: "Yes", "No", "Interested" or empty. */
  mswl: optional(text),
  /** 1 to 5 */
  activity_level_id: optional(number),
});
export type TrackerUser = Read<typeof trackerUser>;

const readingUser = healthyHabitsAPI.reading(envelope(trackerUser));

class UnitsSettingsServiceImpl {
  getUserProfile = (silent?: boolean) => readingUser.get('user', {}, { silent });

  updateUserProfile = (isImperial: boolean) =>
    readingUser.patch('user', { is_imperial: isImperial });
}

export const unitsSettingsService = new UnitsSettingsServiceImpl();
