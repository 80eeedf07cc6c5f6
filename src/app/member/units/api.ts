import type { ApiResult } from '@/core/http/API';
import { healthyHabitsAPI } from '@/core/http/clients';

/** What the tracker back end keeps of the member. */
export interface TrackerUser {
  is_imperial: boolean;
  meal_notifications_enabled: boolean;
  /** The energy that the member spends in a day, in calories. */
  tee?: number | null;
  /** Whether the member takes weight-loss medication: "Yes", "No", "Interested" or empty. */
  mswl?: string | null;
  /** 1 to 5 */
  activity_level_id?: number | null;
}

class UnitsSettingsServiceImpl {
  getUserProfile = (): Promise<ApiResult<{ data: TrackerUser }>> => healthyHabitsAPI.get('user');

  updateUserProfile = (isImperial: boolean): Promise<ApiResult<{ data: TrackerUser }>> =>
    healthyHabitsAPI.patch('user', { is_imperial: isImperial });
}

export const unitsSettingsService = new UnitsSettingsServiceImpl();
