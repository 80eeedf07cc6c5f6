import { fakeMember } from '@/app/member/fakeMember';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import type { Answers } from '@/core/store/fakeStore';
import { formReducer } from '@/trackers/entry/formReducer';
import { GET_NEW_MEAL_TRACKER } from './actions';
import type { MealDashboard, MealLog } from './api';
import { mealFeature } from './feature';
import { todaysLogDate } from './mealDays';
import { getRealMealsNumber } from './mealRows';
import { MealEntryType } from './mealTypes';

/** A log of one Zestlet. `time` is "08:30", whose digits become the ID: 830. */
export function mealLog(time: string, more: Partial<MealLog> = {}): MealLog {
  return {
    id: Number(time.replace(':', '')),
    types: [MealEntryType.Zestlet],
    greens: 0,
    fats: 0,
    condiments: 0,
    notes: '',
    log_time: `${time}:00`,
    ...more,
  };
}

/** A day with these meals under the daily record 901; a day without meals has none. */
export function mealDashboard(
  logs: MealLog[] = [],
  more: Partial<MealDashboard> = {},
): MealDashboard {
  return {
    id: 41,
    is_active: true,
    goal: 6,
    meal_interval: 150,
    ...(logs.length > 0 && { meal_daily_id: 901 }),
    meals_logged: getRealMealsNumber(logs),
    meal_logs: logs,
    ...more,
  };
}

interface Options {
  /** Puts this dashboard and a member's record into the store, as if both had been loaded. */
  today?: MealDashboard;
  answers?: Answers;
}

/** For tests: a member's store with the meal tracker. */
export function fakeMeals({ today, answers }: Options = {}) {
  const app = fakeMember({
    slices: { form: formReducer, ...mealFeature.slices },
    sagas: mealFeature.listeners,
    answers,
  });
  if (today) {
    const record = { is_imperial: true, meal_notifications_enabled: false };
    app.store.dispatch(GET_USER_PROFILE.COMPLETED(record));
    app.store.dispatch(GET_NEW_MEAL_TRACKER.COMPLETED({ log_date: todaysLogDate(), ...today }));
  }
  return app;
}
