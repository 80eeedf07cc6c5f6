import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { timeZoneName } from '@/platform/device/device';
import type { DataLayer } from '@/platform/tagManagement/types';
import type { MealDashboard, MealLog } from '@/trackers/meal/api';
import type { MealEntryResult, MealEntryValues } from '@/trackers/meal/editor/MealDetailsParams';
import { describeMeal } from '@/trackers/meal/mealAnalytics';
import type { HomeTab } from '@/trackers/tile/tileParts';

function report(name: string, properties: DataLayer) {
  tealium.trackEvent(name, withMembership({ habit: 'meal', ...properties }));
}

/** The analytics events of the tile. The reports expect some numbers as strings. */
export function tileEvents({ goal, meal_logs }: MealDashboard, isMain: boolean) {
  const entryOfDay = (mealNumber: number) => ({
    screen_name: isMain ? 'meal_home' : 'meal_detail',
    entry_date: new Date().toISOString(),
    habit_goal: goal ? String(goal) : null,
    meal_no: String(mealNumber),
  });

  return {
    added: (values: MealEntryValues) =>
      report('habit_log', {
        ...describeMeal(values),
        screen_name: isMain ? 'today' : 'meal_detail',
        // In microseconds.
        meal_time: Date.now() * 1000,
        meal_no: meal_logs.length + 1,
        habit_goal: goal,
        local_timezone: timeZoneName(),
      }),
    edited: (meal: MealLog, result: MealEntryResult) =>
      report('edit_entry', {
        ...entryOfDay(meal_logs.length),
        ...describeMeal(result),
        note_entry: Boolean(result.notes),
        original_value: describeMeal(meal).meal_type,
        original_date: result.date,
        original_time: meal.log_time,
        meal_time: `${result.time} GMT`,
      }),
    deleted: (meal: MealLog) =>
      report('delete_entry', {
        ...entryOfDay(meal_logs.length - 1),
        ...describeMeal(meal),
        note_entry: Boolean(meal.notes),
      }),
    abandoned: (values: MealEntryValues) =>
      report('abandon_new_entry', { ...entryOfDay(meal_logs.length), ...describeMeal(values) }),
  };
}

/** Reports a press on the meal tile on Today, or on the `InvitationTile` on either tab. */
export function reportMealCard(
  { meals_logged, goal, is_active }: MealDashboard,
  screen_name: HomeTab,
) {
  report('habit_tracker_card', {
    screen_name,
    progress_no: `${meals_logged}/${goal}`,
    progress: meals_logged,
    habit_goal: goal,
    enabled: is_active,
  });
}
