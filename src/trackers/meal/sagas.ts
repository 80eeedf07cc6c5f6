import { every, inTurn, latest } from '@/core/store/listeners';
import {
  ADD_NEW_MEAL,
  CHANGE_FIRST_MEAL_TIME,
  CHANGE_MEALS_GOAL,
  CHANGE_MEALS_INTERVAL,
  CREATE_MEALS_TRACKER,
  DELETE_MEAL_DAILY,
  EDIT_NEW_MEAL,
  ENABLE_DISABLE_MEAL_TRACKER,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_ENTRIES,
  GET_NEW_MEAL_TRACKER,
  REMOVE_NEW_MEAL,
} from './actions';
import { deleteMealDailySaga, getMealEntries, getMealHistoryEntrySaga } from './historySagas';
import { addNewMealSaga, editNewMealSaga, removeNewMealSaga } from './mealSagas';
import {
  createMealTrackerSaga,
  editFirstMealTimeSaga,
  editMealTrackerGoalSaga,
  editMealTrackerIntervalSaga,
  enableDisableMealTrackerSaga,
  getNewMealTrackerSaga,
} from './profileSagas';

export function* listenForMealTracker() {
  yield* latest(CREATE_MEALS_TRACKER, createMealTrackerSaga);
  yield* latest(GET_NEW_MEAL_TRACKER.TRIGGER, getNewMealTrackerSaga);
  // Not `latest`: cancelling an add that is still looking for its day's record would lose the meal.
  yield* inTurn(ADD_NEW_MEAL.TRIGGER, addNewMealSaga);
  // Changes wait in a queue, so that a slow one doesn't overwrite the one after it.
  yield* inTurn(EDIT_NEW_MEAL.TRIGGER, editNewMealSaga);
  yield* inTurn(ENABLE_DISABLE_MEAL_TRACKER.TRIGGER, enableDisableMealTrackerSaga);
  yield* inTurn(CHANGE_MEALS_GOAL.TRIGGER, editMealTrackerGoalSaga);
  yield* inTurn(CHANGE_MEALS_INTERVAL.TRIGGER, editMealTrackerIntervalSaga);
  yield* inTurn(CHANGE_FIRST_MEAL_TIME.TRIGGER, editFirstMealTimeSaga);
  yield* latest(REMOVE_NEW_MEAL.TRIGGER, removeNewMealSaga);
  yield* latest(GET_MEAL_HISTORY_ENTRY.TRIGGER, getMealHistoryEntrySaga);
  yield* every(DELETE_MEAL_DAILY.TRIGGER, deleteMealDailySaga);
}

export function* listenForMealEntries() {
  yield* latest(GET_NEW_MEAL_ENTRIES.TRIGGER, getMealEntries);
}
