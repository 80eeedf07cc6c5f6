import type { Feature } from '@/core/store/feature';
import {
  newWeightEntryReducer,
  type WeightEntrySlices,
  weightDetailsReducer,
} from './entryReducers';
import {
  listenForAddWeightGoal,
  listenForDeleteWeightGoal,
  listenForEditWeightGoal,
  listenForWeightGoal,
} from './goalSagas';
import { listenForSetStartingWeightSaga, listenForWeightProfile } from './profileSagas';
import { type WeightLogSlice, weightLogReducer } from './reducer';
import {
  listenForAddNewWeightEntry,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
} from './sagas';
import { type WeightLogSettingsSlice, weightLogSettingsReducer } from './settingsReducer';

export const weightFeature: Feature<WeightLogSlice & WeightEntrySlices & WeightLogSettingsSlice> = {
  slices: {
    weightLog: weightLogReducer,
    newWeightEntry: newWeightEntryReducer,
    weightDetails: weightDetailsReducer,
    weightLogSettings: weightLogSettingsReducer,
  },
  listeners: [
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
  ],
};
