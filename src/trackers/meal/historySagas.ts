/*
 * Loads a month or a day of the history and deletes a day. Loads go through `request`, which also
 * runs a hook with the response before completion. A deletion is followed by a reload of the
 * month, and by one of the tile when the day is today.
 */
import { call, put, select } from 'typed-redux-saga';
import { ERROR_NETWORK } from '@/core/http/errors';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { Message } from '@/core/overlays/Message';
import { readAfterChanges, request } from '@/core/store/request';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import {
  DELETE_MEAL_DAILY,
  EDIT_NEW_MEAL,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_ENTRIES,
  GET_NEW_MEAL_TRACKER,
} from './actions';
import { mealTrackerAPI } from './api';
import { trackViewedDay } from './historyEvents';
import { todaysLogDate } from './mealDays';
import {
  getMealHistoryEntryDailyId,
  getMealHistoryEntryIsOfDay,
  getNewMealTrackerGoal,
} from './selectors';

/**
 * The defaults allow a trigger without a payload, which asks for the current month and calls
 * nobody back.
 */
export function* getMealEntries({
  payload: { timeframe, log_date, callback } = {},
}: ReturnType<typeof GET_NEW_MEAL_ENTRIES.TRIGGER>) {
  // A day that comes without a goal takes this one.
  const goal = yield* select(getNewMealTrackerGoal);
  const ask = () => mealTrackerAPI.getNewMealHistoryEntries(goal, timeframe);
  yield* request(GET_NEW_MEAL_ENTRIES, ask, {
    banner: ERROR_NETWORK,
    // Hands over the day with its freshly loaded count, which the report of an edit needs. A day
    // outside the loaded month isn't found, and the callback is then skipped.
    *beforeCompleted({ data: days }) {
      const day = days.find((listed) => listed.log_date === log_date);
      if (day && callback) yield* call(callback, day);
    },
  });
}

export function* getMealHistoryEntrySaga({
  payload: { date, viewType },
}: ReturnType<typeof GET_MEAL_HISTORY_ENTRY.TRIGGER>) {
  const read = () =>
    request(GET_MEAL_HISTORY_ENTRY, () => mealTrackerAPI.getNewMealEntries(date), {
      // Reloads leave out `viewType`, so that they don't count as views.
      *beforeCompleted({ data: day }) {
        if (viewType) yield* call(trackViewedDay, date, day, viewType);
      },
    });
  // An edit of today's meals on the tile may be saved during this load: the response may then be stale.
  yield* readAfterChanges(read, [EDIT_NEW_MEAL.COMPLETED]);
}

export function* deleteMealDailySaga({
  payload: { timeframe, date },
}: ReturnType<typeof DELETE_MEAL_DAILY.TRIGGER>) {
  const logDate = getCorrectDate(date);
  const dailyId = yield* select(getMealHistoryEntryDailyId);
  // After a failed load the store still holds the day before it. Without this check, that day's
  // record would be deleted in place of the requested one.
  if (dailyId === undefined || !(yield* select(getMealHistoryEntryIsOfDay, logDate))) {
    yield* put(DELETE_MEAL_DAILY.FAILED(undefined));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  // Completion carries the deleted record's id, so it can be told from a day that was opened
  // meanwhile. A record that is already gone counts as deleted.
  const { succeeded } = yield* request(
    { ...DELETE_MEAL_DAILY, COMPLETED: () => DELETE_MEAL_DAILY.COMPLETED(dailyId) },
    () => mealTrackerAPI.deleteMealDaily(dailyId).then(treatNotFoundAsDeleted),
    { banner: ERROR_NETWORK },
  );
  // The back end may have processed the request; only the response was lost.
  if (!succeeded) yield* put(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: logDate }));
  // Runs after a failure too, as the deletion may have been carried out.
  yield* put(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe }));
  if (logDate === todaysLogDate()) yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}
