/*
 * Gathers the reducers and sagas of the weight tracker into one object and one list, with no logic
 * of its own.
 */
import { newWeightEntryReducer, weightDetailsReducer } from './entryReducers';
import {
  listenForAddWeightGoal,
  listenForDeleteWeightGoal,
  listenForEditWeightGoal,
  listenForWeightGoal,
} from './goalSagas';
import { listenForSetStartingWeightSaga, listenForWeightProfile } from './profileSagas';
import { weightLogReducer } from './reducer';
import {
  listenForAddNewWeightEntry,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
} from './sagas';
import { weightLogSettingsReducer } from './settingsReducer';

/**
 * Each key names the slice's place in the combined state, so renaming one also moves the state
 * that selectors read.
 */
export const weightSlices = {
  weightLog: weightLogReducer,
  newWeightEntry: newWeightEntryReducer,
  weightDetails: weightDetailsReducer,
  weightLogSettings: weightLogSettingsReducer,
};

/**
 * A saga that is imported but left out of this list isn't started with the others, and its actions
 * go unanswered.
 */
export const weightListeners = [
  listenForAddNewWeightEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightGoal,
  listenForAddWeightGoal,
  listenForEditWeightGoal,
  listenForDeleteWeightGoal,
  listenForWeightProfile,
  listenForSetStartingWeightSaga,
];
