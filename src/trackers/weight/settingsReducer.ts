import { createReducer } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/http/API';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import {
  ADD_WEIGHT_GOAL,
  DELETE_WEIGHT_GOAL,
  DISABLE_WEIGHT_GOAL_CTA,
  EDIT_WEIGHT_GOAL,
  ENABLE_DISABLE_WEIGHT_GOAL,
  SET_STARTING_WEIGHT,
} from './actions';

/** The first two flags are stored on the device and restored from there: null if they were never set. */
interface WeightLogSettingsState {
  weightGoalIsActive: boolean | null;
  weightGoalCTAIsDisabled: boolean | null;
  addWeightGoal: RequestState<ApiError>;
  editWeightGoal: RequestState<ApiError>;
  deleteWeightGoal: RequestState<ApiError>;
  setStartingWeight: RequestState;
}

export interface WeightLogSettingsSlice {
  weightLogSettings: WeightLogSettingsState;
}

const initialState: WeightLogSettingsState = {
  weightGoalIsActive: false,
  weightGoalCTAIsDisabled: false,
  addWeightGoal: { isLoading: false },
  editWeightGoal: { isLoading: false },
  deleteWeightGoal: { isLoading: false },
  setStartingWeight: { isLoading: false },
};

export const weightLogSettingsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(ENABLE_DISABLE_WEIGHT_GOAL, (state, { payload }) => {
      state.weightGoalIsActive = payload;
    })
    .addCase(DISABLE_WEIGHT_GOAL_CTA, (state, { payload }) => {
      state.weightGoalCTAIsDisabled = payload;
    });
  requestCases(builder, ADD_WEIGHT_GOAL, (state) => state.addWeightGoal);
  requestCases(builder, EDIT_WEIGHT_GOAL, (state) => state.editWeightGoal);
  requestCases(builder, DELETE_WEIGHT_GOAL, (state) => state.deleteWeightGoal);
  requestCases(builder, SET_STARTING_WEIGHT, (state) => state.setStartingWeight);
});
