import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from './actions';

export interface UnitsSettingsSlice {
  unitsSettings: { is_imperial: boolean };
}

const initialState: UnitsSettingsSlice['unitsSettings'] = { is_imperial: true };

export const unitsSettinsReducer = createReducer(initialState, (builder) =>
  builder.addMatcher(
    isAnyOf(GET_UNITS_SETTINGS.COMPLETED, EDIT_UNITS_SETTINGS.COMPLETED),
    (_state, { payload }) => ({ is_imperial: payload.is_imperial }),
  ),
);
