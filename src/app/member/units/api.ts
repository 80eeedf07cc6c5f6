import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  number,
  optional,
  type Read,
  record,
  text,
  withFallback,
} from '@/core/http/shapes';

/** What the tracker back end keeps of the member. */
const trackerUser = record({
  is_imperial: boolean,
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
  getUserProfile = (silent?: boolean) => readingUser.get('user', {}, undefined, silent);

  updateUserProfile = (isImperial: boolean) =>
    readingUser.patch('user', { is_imperial: isImperial });
}

export const unitsSettingsService = new UnitsSettingsServiceImpl();
