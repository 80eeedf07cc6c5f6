import { call, delay, put, select } from 'typed-redux-saga';
import type { ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { readAfterChanges, request, type Stages, unwrapping } from '@/core/store/request';
import { getToday } from '@/trackers/entry/days';
import {
  CHANGE_FIRST_MEAL_TIME,
  CHANGE_MEALS_GOAL,
  CHANGE_MEALS_INTERVAL,
  ENABLE_DISABLE_MEAL_TRACKER,
  GET_NEW_MEAL_TRACKER,
} from './actions';
import { mealTrackerAPI } from './api';
import { setMealProfileCreated } from './deviceFlags';
import { todaysLogDate } from './mealDays';
import { DEFAULT_MEAL_GOAL } from './reducer';
import { loadReminders, remindersFromStore } from './reminders';
import { getNewMealTrackerId } from './selectors';

const RETRY_PAUSES_MS = [3000, 10_000, 30_000];

/** These changes are stored without a reload, so a dashboard that was requested before them may be stale. */
const settingsChanges = [
  ENABLE_DISABLE_MEAL_TRACKER,
  CHANGE_MEALS_INTERVAL,
  CHANGE_FIRST_MEAL_TIME,
].map(({ COMPLETED }) => COMPLETED);

/** Runs at each mount and refresh of Today: the back end refuses a second profile, and today is loaded either way. */
export function* createMealTrackerSaga() {
  const reminders = yield* remindersFromStore();
  const { error } = yield* call(mealTrackerAPI.createNewMealTracker, DEFAULT_MEAL_GOAL, reminders);
  if (!error) yield* call(setMealProfileCreated, true);
  yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}

/** Retries after a failure, because no banner reports it: the day on screen may lack the meal that was just saved. */
export function* getNewMealTrackerSaga() {
  if (yield* readToday()) return;
  for (const pauseMs of RETRY_PAUSES_MS) {
    yield* delay(pauseMs);
    if (yield* readToday()) return;
  }
}

function readToday() {
  const ask = () => mealTrackerAPI.getNewMealEntries(todaysLogDate());
  const read = () => request(unwrapping(GET_NEW_MEAL_TRACKER), ask);
  return readAfterChanges(read, settingsChanges);
}

/** Reloads after a failure. The back end may have processed the request; only the response was lost. */
function* saveSetting<Data>(stages: Stages<NoInfer<Data>>, ask: () => Promise<ApiResult<Data>>) {
  const options = { banner: ERROR_NETWORK };
  const { succeeded } = yield* request(stages, ask, options);
  if (!succeeded) yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}

export function* enableDisableMealTrackerSaga({
  payload: isActive,
}: ReturnType<typeof ENABLE_DISABLE_MEAL_TRACKER.TRIGGER>) {
  const profileId = yield* select(getNewMealTrackerId);
  if (profileId === undefined) {
    yield* put(ENABLE_DISABLE_MEAL_TRACKER.FAILED(undefined));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  const reminders = yield* loadReminders();
  yield* saveSetting(ENABLE_DISABLE_MEAL_TRACKER, () =>
    mealTrackerAPI.editMealTrackerIsActive(profileId, isActive, reminders),
  );
}

export function* editMealTrackerGoalSaga({
  payload: goal,
}: ReturnType<typeof CHANGE_MEALS_GOAL.TRIGGER>) {
  const reminders = yield* loadReminders();
  yield* request(CHANGE_MEALS_GOAL, () => mealTrackerAPI.editMealTrackerGoal(goal, reminders), {
    banner: ERROR_NETWORK,
  });
  yield* put(GET_NEW_MEAL_TRACKER.TRIGGER());
}

export function* editMealTrackerIntervalSaga({
  payload: minutes,
}: ReturnType<typeof CHANGE_MEALS_INTERVAL.TRIGGER>) {
  const reminders = yield* loadReminders();
  yield* saveSetting(CHANGE_MEALS_INTERVAL, () =>
    mealTrackerAPI.editMealTrackerInterval(minutes, reminders),
  );
}

export function* editFirstMealTimeSaga({
  payload: time,
}: ReturnType<typeof CHANGE_FIRST_MEAL_TIME.TRIGGER>) {
  const reminders = yield* loadReminders();
  const moment = `${getToday()}T${time}Z`;
  yield* saveSetting(CHANGE_FIRST_MEAL_TIME, () =>
    mealTrackerAPI.editFirstMealTime(moment, reminders),
  );
}
