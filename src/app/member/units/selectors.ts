import { Imperial, Measurements, Metric } from './measurements';
import type { UnitsSettingsSlice } from './reducer';

export const getUnitsSettingsState = (state: UnitsSettingsSlice) => state.unitsSettings;

/** True if the tracker back end's record couldn't be loaded. It has more than the units. */
export const getHasUserProfileFailed = (state: UnitsSettingsSlice) =>
  state.unitsSettings.load === 'failed';

export const getIsImperial = (state: UnitsSettingsSlice) => state.unitsSettings.is_imperial;

/** True if the back end is sure to read a number in the units that the member sees. */
export const getAreUnitsKnown = (state: UnitsSettingsSlice) =>
  state.unitsSettings.status === 'known';
export const getAreUnitsChanging = (state: UnitsSettingsSlice) =>
  state.unitsSettings.status === 'changing';

/**
 * For requests that change something else but also send the units. Undefined unless the units are known: guessed ones
 * would replace the member's own.
 */
export const getKnownIsImperial = (state: UnitsSettingsSlice) =>
  getAreUnitsKnown(state) ? getIsImperial(state) : undefined;

export const getUnitsOfMeasurement = (state: UnitsSettingsSlice) =>
  getIsImperial(state) ? Measurements.IMPERIAL : Measurements.METRIC;

const getLabels = (state: UnitsSettingsSlice) => (getIsImperial(state) ? Imperial : Metric);

export const getWeightUnit = (state: UnitsSettingsSlice) => getLabels(state).weight;
export const getVolumeUnit = (state: UnitsSettingsSlice) => getLabels(state).volume;
export const getLengthUnit = (state: UnitsSettingsSlice) => getLabels(state).length;
