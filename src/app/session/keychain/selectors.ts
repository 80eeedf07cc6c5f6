/*
 * Reads the biometric settings, which requires the reducer's state to sit under `settings`.
 */
import type { SettingsSlice } from './reducer';

export const getSettingsState = (state: SettingsSlice) => state.settings;
export const getBiometricsStatus = (state: SettingsSlice) => state.settings.biometricsEnabled;
export const getBiometricsType = (state: SettingsSlice) => state.settings.biometricsType;
