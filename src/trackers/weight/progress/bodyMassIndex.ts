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

// The dividends are freed of what fractions leave behind, so that an exact half is rounded up: 703 * 167.2 is
// 117541.59999999999, which at 76 inches is no longer 20.35.

/** With one decimal; 0 without a height. */
export function calculateBMIImperial(pounds: number, inches: number): number {
  return inches ? Math.round(roundHundredth(7030 * pounds) / inches ** 2) / 10 : 0;
}

/** Whole; 0 without a height. */
export function calculateBMIMetric(kilos: number, centimetres: number): number {
  return centimetres ? Math.round(roundHundredth(10_000 * kilos) / centimetres ** 2) : 0;
}

/** Of the newest entry; 0 when it can't be told. */
function getCurrentBMIValue(state: WeightLogSlice & UnitsSettingsSlice): number {
  const newest = getWeightEntriesSortedData(state)[0];
  // The back end writes 0 where it knew no height yet.
  if (newest?.bmi !== 0) return newest?.bmi ?? 0;
  return getIsImperial(state)
    ? calculateBMIImperial(newest.weight.weightInPounds, getHeightImperial(state))
    : calculateBMIMetric(newest.weight.weightInKilos, getHeightMetric(state));
}

export function useCurrentBMIValue(): number {
  return useSelector(getCurrentBMIValue);
}
