/*
 * Keeps the biometric status and the phone's kind of biometrics in the Redux store.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { BiometryType } from '@/platform/keychain/types';
import { SET_BIOMETRICS_STATUS } from './actions';
import { UsageMode } from './UsageMode';

interface SettingsState {
  biometricsEnabled: UsageMode;
  biometricsType: BiometryType | null;
}

export interface SettingsSlice {
  settings: SettingsState;
}

const initialState: SettingsState = {
  biometricsEnabled: UsageMode.NEVER_USED,
  biometricsType: null,
};

/**
 * Builds a whole new state instead of merging, so a COMPLETED action must carry both the mode and
 * the type.
 */
export const settingsReducer = createReducer(initialState, (builder) =>
  builder.addCase(SET_BIOMETRICS_STATUS.COMPLETED, (_state, { payload }) => ({
    biometricsEnabled: payload.mode,
    biometricsType: payload.type,
  })),
);
