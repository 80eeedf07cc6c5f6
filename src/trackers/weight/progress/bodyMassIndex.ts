import { useSelector } from 'react-redux';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import {
  getHeightImperial,
  getHeightMetric,
  getWeightEntriesSortedData,
} from '@/trackers/weight/selectors';
import { roundTenth } from '@/ui/format/numbers';

/** 0 without a height. */
export function calculateBMIImperial(pounds: number, inches: number): number {
  return inches ? roundTenth((703 * pounds) / inches ** 2) : 0;
}

/** 0 without a height. */
export function calculateBMIMetric(kilos: number, centimetres: number): number {
  return centimetres ? Math.round((kilos / centimetres ** 2) * 10_000) : 0;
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
