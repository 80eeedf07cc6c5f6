import { createReducer } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/http/API';
import { type RequestState, requestCases } from '@/core/store/requestCases';
import { ADD_NEW_WEIGHT_ENTRY, DELETE_ENTRY, EDIT_ENTRY } from './actions';

interface NewWeightEntryState {
  newWeightEntry: RequestState<ApiError>;
}

interface WeightDetailsState {
  deleteEntry: RequestState<ApiError> & { entryId?: string; isShowDeleteConfirmation: boolean };
  editEntry: RequestState<ApiError>;
}

export interface WeightEntrySlices {
  newWeightEntry: NewWeightEntryState;
  weightDetails: WeightDetailsState;
}

const initialNewEntry: NewWeightEntryState = { newWeightEntry: { isLoading: false } };

const initialDetails: WeightDetailsState = {
  deleteEntry: { isLoading: false, isShowDeleteConfirmation: false },
  editEntry: { isLoading: false },
};

export const newWeightEntryReducer = createReducer(initialNewEntry, (builder) => {
  requestCases(builder, ADD_NEW_WEIGHT_ENTRY, (state) => state.newWeightEntry);
});

export const weightDetailsReducer = createReducer(initialDetails, (builder) => {
  builder
    .addCase(DELETE_ENTRY.STARTED, ({ deleteEntry }, { payload }) => {
      deleteEntry.isShowDeleteConfirmation = false;
      deleteEntry.entryId = payload;
      deleteEntry.isLoading = true;
    })
    .addCase(DELETE_ENTRY.POP_UP_TRIGGERED, ({ deleteEntry }) => {
      deleteEntry.isShowDeleteConfirmation = true;
    })
    .addCase(DELETE_ENTRY.COMPLETED, ({ deleteEntry }) => {
      deleteEntry.isShowDeleteConfirmation = false;
      deleteEntry.entryId = undefined;
      deleteEntry.isLoading = false;
    })
    .addCase(DELETE_ENTRY.FAILED, ({ deleteEntry }, { payload }) => {
      deleteEntry.isShowDeleteConfirmation = false;
      deleteEntry.entryId = undefined;
      deleteEntry.error = payload;
      deleteEntry.isLoading = false;
    });
  requestCases(builder, EDIT_ENTRY, (state) => state.editEntry);
});
