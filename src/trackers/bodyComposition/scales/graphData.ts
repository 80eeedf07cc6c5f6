import { useSelector } from 'react-redux';
import { getBmi, getFatPercentage } from '@/trackers/bodyComposition/selectors';
import {
  getFatPercentageGraphData,
  getFatPercentageValues,
} from '@/trackers/weight/progress/fatPercentageScale';
import { getBMIGraphData } from '@/trackers/weight/progress/healthyRangeScale';

/** The member's latest body-mass index, and its place on the scale. */
export function useNewBMIGraphData() {
  return getBMIGraphData(useSelector(getBmi) ?? undefined);
}

/** The member's latest body fat, and its place on the scale of their sex and age. */
export function useFatPercentageGraphData() {
  const percentage = useSelector(getFatPercentage) ?? undefined;
  return getFatPercentageGraphData(percentage, useSelector(getFatPercentageValues));
}
