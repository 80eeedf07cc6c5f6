import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from './actions';
import { getUserIsImperialByRegion } from './measurements';

interface UnitsSettingsState {
  is_imperial: boolean;
  /**
   * Whether the back end has the same units. They are 'guessed' from the market until its record is loaded, and
   * 'doubtful' after a failed change: the back end may have processed the request; only the response was lost.
   */
  status: 'guessed' | 'known' | 'changing' | 'doubtful';
  /** The state of loading the tracker back end's record, which has the units. */
  load: 'none' | 'running' | 'failed';
}

export interface UnitsSettingsSlice {
  unitsSettings: UnitsSettingsState;
}

const initialState: UnitsSettingsState = { is_imperial: true, status: 'guessed', load: 'none' };

export const unitsSettinsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(FETCH_CURRENT_USER.COMPLETED, (state, { payload }) => {
      if (state.status === 'guessed') state.is_imperial = getUserIsImperialByRegion(payload);
    })
    .addCase(GET_USER_PROFILE.STARTED, (state) => {
      state.load = 'running';
    })
    .addCase(GET_USER_PROFILE.COMPLETED, (state) => {
      state.load = 'none';
    })
    .addCase(GET_USER_PROFILE.FAILED, (state) => {
      state.load = 'failed';
    })
    .addCase(EDIT_UNITS_SETTINGS.FAILED, (state) => {
      state.status = 'doubtful';
    })
    // The status changes with TRIGGER: the change may wait in the queue behind an earlier one before STARTED.
    .addMatcher(isAnyOf(EDIT_UNITS_SETTINGS.TRIGGER, EDIT_UNITS_SETTINGS.STARTED), (state) => {
      state.status = 'changing';
    })
    .addMatcher(
      isAnyOf(GET_UNITS_SETTINGS.COMPLETED, EDIT_UNITS_SETTINGS.COMPLETED),
      (state, { payload }) => {
        state.is_imperial = payload.is_imperial;
        state.status = 'known';
      },
    ),
);
