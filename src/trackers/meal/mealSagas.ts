import { call, delay, put, select } from 'typed-redux-saga';
import { ERROR_NETWORK } from '@/core/http/errors';
import type { Identifier } from '@/core/http/shapes';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { Message } from '@/core/overlays/Message';
import { request } from '@/core/store/request';
import {
  ADD_NEW_MEAL,
  type AddMealRequest,
  EDIT_NEW_MEAL,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_ENTRIES,
  GET_NEW_MEAL_TRACKER,
  REMOVE_NEW_MEAL,
} from './actions';
import { type MealDaily, type MealHistoryDay, mealTrackerAPI } from './api';
import { trackEditedMeal, trackSavedMeal } from './historyEvents';
import { todaysLogDate } from './mealDays';
import { loadReminders } from './reminders';
import { getMealHistoryEntryGoal, getNewMealTrackerState } from './selectors';

const REMOVAL_PAUSE_MS = 1000;

export function* addNewMealSaga({ payload: meal }: ReturnType<typeof ADD_NEW_MEAL.TRIGGER>) {
  const { date, log_date, history, timeframe, notes, callback } = meal;
  yield* put(ADD_NEW_MEAL.STARTED());
  const day = date ?? todaysLogDate();
  const dailyId = history ? yield* dailyIdForHistory(meal, day) : yield* dailyIdForTile(meal, day);
  if (dailyId === undefined) {
    yield* failAdd(day, notes);
    return;
  }
  const reminders = yield* loadReminders();
  const { error } = yield* call(mealTrackerAPI.addNewMeal, dailyId, meal, day, reminders);
  // Reload after a failure too, or the member may log the meal a second time. The back end may have processed the
  // request; only the response was lost.
  if (log_date) yield* put(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: log_date }));
  if (history) yield* reloadMonth(timeframe);
  if (!log_date || date === todaysLogDate()) yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
  if (error) {
    yield* failAdd(day, notes);
    return;
  }
  if (callback) yield* call(callback);
  yield* put(ADD_NEW_MEAL.COMPLETED());
}

function* failAdd(day: string, notes: string | undefined) {
  yield* put(ADD_NEW_MEAL.FAILED({ meal: day, notes }));
  // Lets the pop-up see its flag before the next meal in the queue lowers it.
  yield* delay(0);
}

export function* editNewMealSaga({ payload: meal }: ReturnType<typeof EDIT_NEW_MEAL.TRIGGER>) {
  const { id, date, log_date, history, timeframe, notes } = meal;
  yield* put(EDIT_NEW_MEAL.STARTED());
  const day = date ?? todaysLogDate();
  const dailyId = meal.dailyId ?? (yield* todaysDailyIdOf(id));
  if (dailyId === undefined) {
    yield* put(EDIT_NEW_MEAL.FAILED({ meal: id, notes }));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  const reminders = yield* loadReminders();
  const { error } = yield* call(mealTrackerAPI.editNewMeal, dailyId, id, meal, day, reminders);
  // The HTTP client's banner reports a failure, and the reloads below show the meal as it is stored.
  yield* put(error ? EDIT_NEW_MEAL.FAILED({ meal: id, notes }) : EDIT_NEW_MEAL.COMPLETED());
  if (log_date) yield* put(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: log_date }));
  if (history) {
    const callback = (listed: MealHistoryDay) => trackEditedMeal(meal, listed);
    yield* put(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe, log_date: day, callback }));
  }
  yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}

export function* removeNewMealSaga({ payload: meal }: ReturnType<typeof REMOVE_NEW_MEAL.TRIGGER>) {
  const { id, date, history, timeframe } = meal;
  yield* put(REMOVE_NEW_MEAL.STARTED());
  const reminders = yield* loadReminders();
  const dailyId = meal.dailyId ?? (yield* todaysDailyIdOf(id));
  // Wait even if no request follows: the error pop-up must see its flag lowered before the flag is raised again.
  yield* delay(REMOVAL_PAUSE_MS);
  if (dailyId === undefined) {
    yield* put(REMOVE_NEW_MEAL.FAILED(undefined));
    return;
  }
  yield* request(
    { FAILED: REMOVE_NEW_MEAL.FAILED, COMPLETED: () => REMOVE_NEW_MEAL.COMPLETED(id) },
    () => mealTrackerAPI.deleteNewMeal(dailyId, id, reminders).then(treatNotFoundAsDeleted),
    {
      *beforeCompleted() {
        yield* put(REMOVE_NEW_MEAL.POP_UP_TRIGGERED());
        // Lets the screens see the raised flag before COMPLETED lowers it.
        yield* delay(0);
      },
    },
  );
  // Reload after a failure too. The back end may have processed the request; only the response was lost.
  if (history) yield* reloadMonth(timeframe);
  if (date) yield* put(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date }));
  yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}

function* reloadMonth(timeframe: string | undefined) {
  yield* put(GET_NEW_MEAL_ENTRIES.TRIGGER(timeframe ? { timeframe } : undefined));
}

/** After midnight the store holds yesterday's dashboard until a reload succeeds. */
function* heldDashboardOf(day: string) {
  const dashboard = yield* select(getNewMealTrackerState);
  return dashboard.log_date === day ? dashboard : undefined;
}

/** Undefined for a meal that was opened the evening before: today's record would move it to the new day. */
function* todaysDailyIdOf(mealId: Identifier) {
  const today = yield* heldDashboardOf(todaysLogDate());
  return today?.meal_logs.some(({ id }) => id === mealId) ? today.meal_daily_id : undefined;
}

function* dailyIdForTile({ dailyId }: AddMealRequest, day: string) {
  const knownId = dailyId ?? (yield* heldDashboardOf(day))?.meal_daily_id;
  return knownId ?? (yield* createOrReadDaily(day))?.id;
}

/**
 * Asks the back end each time: the member may have chosen another day in the editor, and the record of the day that is
 * shown may have been deleted.
 */
function* dailyIdForHistory(meal: AddMealRequest, day: string) {
  const isShownDay = meal.date === meal.log_date;
  const found = isShownDay ? undefined : yield* lookUpDaily(day);
  const daily = found ?? (yield* createOrReadDaily(day));
  if (meal.viewType) {
    const goal = daily?.goal ?? (yield* select(getMealHistoryEntryGoal));
    trackSavedMeal(meal, { log_date: day, meals_logged: daily?.meals_logged ?? 0, goal });
  }
  return daily?.id;
}

function* lookUpDaily(day: string) {
  const dashboard = (yield* call(mealTrackerAPI.getNewMealEntries, day)).data?.data;
  if (dashboard?.meal_daily_id === undefined) return undefined;
  const { meal_daily_id: id, goal, meals_logged } = dashboard;
  return { id, goal, meals_logged } satisfies MealDaily;
}

function* createOrReadDaily(day: string) {
  const created = yield* call(mealTrackerAPI.createMealDaily, day);
  const answer = created.data ?? (yield* call(mealTrackerAPI.getMealDaily, day)).data;
  return answer?.data;
}
