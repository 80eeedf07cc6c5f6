import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';

const inches = {
  unit: 'in',
  valueField: 'value_imperial',
  lossField: 'diff_imperial',
  min: 0.1,
  max: 999.9,
  texts: {
    unit: 'journey.measurements.in',
    value: 'journey.measurements.numberIn',
    spelledOut: 'trackers.weight.settings.inch',
    loss: 'journey.measurements.numberInLost',
    tooLong: 'journey.measurements.validationErrors.maxIn',
  },
} as const;

const centimetres = {
  unit: 'cm',
  valueField: 'value_metric',
  lossField: 'diff_metric',
  min: 0.254,
  max: 2539.7,
  texts: {
    unit: 'trackers.weight.cm',
    value: 'journey.measurements.numberCm',
    spelledOut: 'journey.measurements.centimeter',
    loss: 'journey.measurements.numberCmLost',
    tooLong: 'journey.measurements.validationErrors.maxCm',
  },
} as const;

/**
 * The fields, limits and texts for lengths in the member's units. The back end sends both units, so nothing is
 * converted.
 */
export const useLengths = () => (useSelector(getIsImperial) ? inches : centimetres);
