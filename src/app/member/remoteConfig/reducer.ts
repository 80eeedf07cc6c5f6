/*
 * Tracks the load of the remote configuration. The earlier record stays readable while a new load
 * runs, but an error removes it, so readers must cope with its absence.
 */
import { createReducer } from '@reduxjs/toolkit';
import { FETCH_REMOTE_CONFIG } from './actions';
import type { RemoteConfigRecord } from './record';

interface EnvironmentState {
  isLoading: boolean;
  /**
   * Undefined before the first load and after an error, null if a restore found no stored copy.
   */
  remoteConfig: RemoteConfigRecord | null | undefined;
  error: unknown;
}

export interface EnvironmentSlice {
  environment: EnvironmentState;
}

const initialState: EnvironmentState = {
  isLoading: false,
  remoteConfig: undefined,
  error: undefined,
};

export const environmentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(FETCH_REMOTE_CONFIG.STARTED, (state) => ({
      ...state,
      isLoading: true,
      error: undefined,
    }))
    .addCase(FETCH_REMOTE_CONFIG.COMPLETED, (_state, { payload }) => ({
      isLoading: false,
      remoteConfig: payload,
      error: undefined,
    }))
    .addCase(FETCH_REMOTE_CONFIG.ERROR, (_state, { payload }) => ({
      isLoading: false,
      remoteConfig: undefined,
      error: payload,
    })),
);
