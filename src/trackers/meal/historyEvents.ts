/*
 * Reports what members do with their meals to Tealium. Each tracker joins the properties of the
 * day, and of the meal where there is one, with its own screen name and view type. The count of
 * meals depends on the moment of the call: some callers pass the day before the change, others
 * after it, and each function corrects for that.
 */
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { getToday } from '@/trackers/entry/days';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import type { MealEntryValues } from '@/trackers/meal/editor/MealDetailsParams';
import type { AddMealRequest, EditMealRequest, MealViewType } from './actions';
import type { Meal, MealDashboard, MealLog } from './api';
import { describeMeal } from './mealAnalytics';
import { getDayGoal } from './mealDays';

/**
 * What a day's properties are made from. `log_date` has the day first.
 */
interface CountedDay {
  log_date: string;
  meals_logged: number;
  goal: number;
}

/**
 * For "05-03-2026" with 1 meal and a goal of 5 this gives the entry date "2026-03-05", the count
 * "1/5" and the goal "5".
 */
function dayProperties({ log_date, meals_logged, goal }: CountedDay) {
  return withMembership({
    habit: 'meal',
    entry_date: getCorrectDate(log_date),
    current_date: getToday(),
    meals_logged: `${meals_logged}/${goal}`,
    habit_goal: String(goal),
  });
}

/**
 * Says whether there is a note and leaves out its text. Missing or empty notes give the text
 * "false".
 */
function mealProperties(meal: Meal | MealLog | MealEntryValues) {
  return { ...describeMeal(meal), note_entry: String(Boolean(meal.notes)) };
}

/** `day` doesn't count this meal yet. */
export function trackSavedMeal(meal: AddMealRequest, day: CountedDay): void {
  tealium.trackEvent('save_new_entry', {
    screen_name: meal.viewType,
    ...dayProperties({ ...day, meals_logged: day.meals_logged + 1 }),
    ...mealProperties(meal),
  });
}

/**
 * Takes the count as it stands, since an edit adds no meal to the day.
 */
export function trackEditedMeal(meal: EditMealRequest, day: CountedDay): void {
  tealium.trackEvent('edit_entry', {
    screen_name: 'history',
    ...dayProperties(day),
    ...mealProperties(meal),
    historical_view_type: meal.viewType,
    original_value: meal.original_value,
    original_date: meal.original_date,
    original_time: meal.original_time,
    meal_time: `${meal.log_time} GMT`,
  });
}

export function trackViewedDay(log_date: string, day: MealDashboard, viewType: MealViewType): void {
  // The goal is looked up from the dashboard, while the count is the record's own `meals_logged`
  // and not the number of its logs.
  const goal = getDayGoal(day);
  tealium.trackEvent('view_entry', {
    screen_name: 'history',
    ...dayProperties({ log_date, meals_logged: day.meals_logged, goal }),
    historical_view_type: viewType,
  });
}

/** Counts the day's logs, snacks too, as `trackDeletedMeals` does. */
export function trackAbandonedMeal(
  meal: MealEntryValues,
  day: MealDashboard,
  viewType: MealViewType,
): void {
  // The abandoned meal was not stored, so nothing is added for it.
  const meals_logged = day.meal_logs.length;
  tealium.trackEvent('abandon_new_entry', {
    screen_name: viewType,
    ...dayProperties({ log_date: meal.date, meals_logged, goal: getDayGoal(day) }),
    ...mealProperties(meal),
  });
}

/** Reports the deletion of one meal or, without `meal`, of the whole day. */
export function trackDeletedMeals(
  log_date: string,
  day: MealDashboard,
  viewType: MealViewType,
  meal?: MealLog,
): void {
  // `day` is the record before the deletion: with two logs, deleting one reports 1, and deleting
  // the day reports 0.
  const meals_logged = meal ? day.meal_logs.length - 1 : 0;
  tealium.trackEvent('delete_entry', {
    screen_name: 'history',
    ...dayProperties({ log_date, meals_logged, goal: getDayGoal(day) }),
    ...(meal && mealProperties(meal)),
    historical_view_type: viewType,
  });
}
