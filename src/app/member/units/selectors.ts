import { Imperial, Measurements, Metric } from './measurements';
import type { UnitsSettingsSlice } from './reducer';

export const getUnitsSettingsState = (state: UnitsSettingsSlice) => state.unitsSettings;

export const getIsImperial = (state: UnitsSettingsSlice) => state.unitsSettings.is_imperial;

export const getUnitsOfMeasurement = (state: UnitsSettingsSlice) =>
  getIsImperial(state) ? Measurements.IMPERIAL : Measurements.METRIC;

const getLabels = (state: UnitsSettingsSlice) => (getIsImperial(state) ? Imperial : Metric);

export const getWeightUnit = (state: UnitsSettingsSlice) => getLabels(state).weight;
export const getVolumeUnit = (state: UnitsSettingsSlice) => getLabels(state).volume;
export const getLengthUnit = (state: UnitsSettingsSlice) => getLabels(state).length;
