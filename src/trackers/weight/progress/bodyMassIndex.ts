import { useSelector } from 'react-redux';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import {
  getHeightImperial,
  getHeightMetric,
  getWeightEntriesSortedData,
} from '@/trackers/weight/selectors';
import { roundHundredth } from '@/ui/format/numbers';

// Round the dividends first, or floating-point errors keep an exact half from being rounded up: 703 * 167.2 is
// 117541.59999999999, which at 76 inches gives slightly less than 20.35.

/** With one decimal; 0 without a height. */
export function calculateBMIImperial(pounds: number, inches: number): number {
  return inches ? Math.round(roundHundredth(7030 * pounds) / inches ** 2) / 10 : 0;
}

/** Without decimals; 0 without a height. */
export function calculateBMIMetric(kilos: number, centimetres: number): number {
  return centimetres ? Math.round(roundHundredth(10_000 * kilos) / centimetres ** 2) : 0;
}

/** Returns the BMI of the newest entry, or 0 if it is unknown. */
function getCurrentBMIValue(state: WeightLogSlice & UnitsSettingsSlice): number {
  const newest = getWeightEntriesSortedData(state)[0];
  // The back end sends a BMI of 0 if it knew no height yet.
  if (newest?.bmi !== 0) return newest?.bmi ?? 0;
  return getIsImperial(state)
    ? calculateBMIImperial(newest.weight.weightInPounds, getHeightImperial(state))
    : calculateBMIMetric(newest.weight.weightInKilos, getHeightMetric(state));
}

export function useCurrentBMIValue(): number {
  return useSelector(getCurrentBMIValue);
}
