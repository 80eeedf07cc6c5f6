import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  type Identifier,
  identifier,
  list,
  listOrEmpty,
  listOrNothingYet,
  number,
  optional,
  type Read,
  record,
  type Shape,
  text,
  textLike,
  withFallback,
} from '@/core/http/shapes';
import { logDateText } from '@/trackers/entry/days';
import type { LeanType, MealEntryType } from './mealTypes';

/** "08:05:00" on the member's clock, without a zone. */
const clockTime = textLike('a time of day', /^([01]\d|2[0-3]):[0-5]\d/);
const count = withFallback(number, 0);
const portions = { greens: count, fats: count, condiments: count };
const mealType: Shape<MealEntryType> = number;
const leanType: Shape<LeanType> = number;

const mealLog = record({
  id: identifier,
  types: optional(list(mealType)),
  /** Older logs have this instead of `types`. */
  type: optional(mealType),
  lean_type: optional(leanType),
  ...portions,
  notes: optional(text),
  log_time: clockTime,
  /** The meal's place in the day, from 1. */
  meal_number: optional(number),
});
export type MealLog = Read<typeof mealLog>;

const profileFields = {
  id: optional(identifier),
  /** The tracker shows on Today. */
  is_active: withFallback(boolean, true),
  /** Meals a day. */
  goal: number,
  /** Minutes between two meals. */
  meal_interval: optional(number),
  first_meal_time: optional(clockTime),
  reset_time: optional(text),
};

const dayDashboard = record({
  ...profileFields,
  /** Absent while the day has no daily record. */
  meal_daily_id: optional(identifier),
  /** The goal that held on that day. */
  meal_daily_goal: optional(number),
  meals_logged: count,
  meal_logs: listOrEmpty(mealLog),
  meal_types: optional(
    record({ zestlets: count, vdo: count, snack: count, eaa: count, whey: count, other: count }),
  ),
  nutritional_facts: optional(record(portions)),
});

/** The member's meal profile together with one day's meals. */
export type MealDashboard = Read<typeof dayDashboard> & {
  /** The requested day, which the response doesn't contain. Absent before the first load. */
  log_date?: string;
};

function dashboardOf(log_date: string): Shape<MealDashboard> {
  return (value, place) => ({ ...dayDashboard(value, place), log_date });
}

export type MealProfileChange = Partial<
  Pick<MealDashboard, 'goal' | 'meal_interval' | 'first_meal_time'>
>;

/** Reads only the changed field, because the reducer merges the response into today's dashboard unchecked. */
function changed(name: keyof MealProfileChange, shape: Shape<unknown>): Shape<MealProfileChange> {
  return (value, place) => ({ [name]: record({ [name]: shape })(value, place)[name] });
}

const mealDaily = record({ id: identifier, goal: optional(number), meals_logged: count });
/** The record that owns a day's meals. */
export type MealDaily = Read<typeof mealDaily>;

/** A day without a goal of its own gets `usualGoal`. */
const mealHistoryDay = (usualGoal: number) =>
  record({
    id: identifier,
    log_date: logDateText,
    meals_logged: count,
    goal: withFallback(number, usualGoal),
    /** "incomplete", "partial", "complete" or "extra". */
    status: optional(text),
  });
export type MealHistoryDay = Read<ReturnType<typeof mealHistoryDay>>;

/** What the member enters for a meal. */
export interface Meal {
  types: MealEntryType[];
  condiments?: number;
  greens?: number;
  fats?: number;
  lean_type?: LeanType;
  notes?: string;
  /** "12:30:00" */
  log_time: string;
}

/** Sent when a meal or the meal profile changes, because the back end then reschedules the meal reminders. */
export interface Reminders {
  contact_key: string | undefined;
  opt_in: boolean;
}

const PROFILE = 'v2/meal-profile';

function mealBody(
  { types, condiments, greens, fats, notes, log_time, lean_type }: Meal,
  log_date: string,
  { opt_in, contact_key }: Reminders,
) {
  const eaten = { types, condiments, greens, fats, notes };
  return { ...eaten, log_date, log_time, opt_in, contact_key, lean_type };
}

class MealTrackerApi {
  getNewMealEntries = (log_date: string) =>
    healthyHabitsAPI
      .reading(envelope(dashboardOf(log_date)))
      .get(`${PROFILE}/dashboard`, { log_date }, { silent: true });

  /** The back end refuses this for a day that already has a daily record. */
  createMealDaily = (log_date: string) =>
    healthyHabitsAPI
      .reading(envelope(mealDaily))
      .post('v2/meal-daily', { log_date }, {}, { silent: true });

  getMealDaily = (log_date: string) =>
    healthyHabitsAPI.reading(envelope(mealDaily)).get('meal-log/daily', { log_date });

  deleteMealDaily = (dailyId: Identifier) =>
    healthyHabitsAPI.delete(`v2/meal-daily/${dailyId}`, {}, {}, { silent: true });

  /** `timeframe` is the month's first day, "01-05-2024". Without it, the back end returns the current month. */
  getNewMealHistoryEntries = (usualGoal: number, timeframe?: string) =>
    healthyHabitsAPI
      .reading(envelope(listOrNothingYet(mealHistoryDay(usualGoal))))
      .get('v2/meal-daily', timeframe ? { timeframe } : {});

  addNewMeal = (dailyId: Identifier, meal: Meal, log_date: string, reminders: Reminders) =>
    healthyHabitsAPI.post(
      `v2/meal-daily/${dailyId}/logs`,
      mealBody(meal, log_date, reminders),
      {},
      { silent: true },
    );

  editNewMeal = (
    dailyId: Identifier,
    id: Identifier,
    meal: Meal,
    log_date: string,
    reminders: Reminders,
  ) =>
    healthyHabitsAPI.patch(
      `v2/meal-daily/${dailyId}/logs/${id}`,
      mealBody(meal, log_date, reminders),
    );

  deleteNewMeal = (dailyId: Identifier, id: Identifier, { opt_in }: Reminders) =>
    healthyHabitsAPI.delete(
      `v2/meal-daily/${dailyId}/logs/${id}`,
      { data: { opt_in } },
      {},
      { silent: true },
    );

  /** The back end refuses this for a member who already has a profile. */
  createNewMealTracker = (goal: number, reminders: Reminders) =>
    healthyHabitsAPI.post(
      PROFILE,
      { goal, meal_interval: 150, reset_time: '2023-05-01T00:00:00Z', ...reminders },
      {},
      { silent: true },
    );

  /** Uses an older URL than the other changes of the profile. */
  editMealTrackerIsActive = (profileId: Identifier, is_active: boolean, reminders: Reminders) =>
    healthyHabitsAPI
      .reading(envelope(record({ is_active: boolean })))
      .patch(`meal-profile/${profileId}`, { is_active, ...reminders });

  editMealTrackerGoal = (goal: number, reminders: Reminders) =>
    healthyHabitsAPI.patch(PROFILE, { goal, ...reminders });

  editMealTrackerInterval = (meal_interval: number, reminders: Reminders) =>
    healthyHabitsAPI
      .reading(envelope(changed('meal_interval', number)))
      .patch(PROFILE, { meal_interval, ...reminders });

  /** `first_meal_time` is "2024-05-01T19:05:00Z": the time on the member's clock, in spite of the "Z". */
  editFirstMealTime = (first_meal_time: string, reminders: Reminders) =>
    healthyHabitsAPI
      .reading(envelope(changed('first_meal_time', clockTime)))
      .patch(PROFILE, { first_meal_time, ...reminders });

  editOptIn = ({ opt_in, contact_key }: Reminders) =>
    healthyHabitsAPI.patch(PROFILE, { opt_in, contact_key });
}

export const mealTrackerAPI = new MealTrackerApi();
