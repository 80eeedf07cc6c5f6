/*
 * Turns the newest weight and the healthy range into what the scale displays: colours, labels,
 * pointer location and text. The hook reads units, entries and range from the store, and
 * `findBand` picks the band that decides the colours. Weight and range must be in the same unit,
 * since they are compared as plain numbers.
 */
import { useSelector } from 'react-redux';
import { Measurements } from '@/app/member/units/measurements';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { getWeightGraphHealthyRange } from '@/trackers/weight/graphSelectors';
import { getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { colors } from '@/ui/theme/colors';
import { type Band, findBand, getNewPointerLocation, type RangeValue } from './healthyRangeScale';

/** Used until the back end sends a range for the member. It is the same range in pounds and in kilograms. */
export const WEIGHT_DEFAULT_HEALTHY_RANGE = {
  [Measurements.IMPERIAL]: [160, 190],
  [Measurements.METRIC]: [72.6, 86.2],
} as const;

const { charcoal, darkOrange, lightGreen, lightPeach, vdoGreen, whiteIce } = colors;

/**
 * Each list holds the colours for below, within and above the range, from the left. Its order must
 * match that of the labels.
 */
export const COLOR_SCALE_WITHIN_HEALTHY_RANGE = [lightPeach, lightGreen, lightPeach];
export const COLOR_SCALE_BELOW_HEALTHY_RANGE = [darkOrange, whiteIce, lightPeach];
export const COLOR_SCALE_ABOVE_HEALTHY_RANGE = [lightPeach, whiteIce, darkOrange];
export const COLOR_SCALE_WITHOUT_ENTRIES = [lightPeach, whiteIce, lightPeach];

/**
 * `satisfies` makes the compiler demand a look for each band, yet keeps the exact type of the
 * entries.
 */
const looks = {
  none: { colorScales: COLOR_SCALE_WITHOUT_ENTRIES, currentValueColor: charcoal },
  below: { colorScales: COLOR_SCALE_BELOW_HEALTHY_RANGE, currentValueColor: darkOrange },
  within: { colorScales: COLOR_SCALE_WITHIN_HEALTHY_RANGE, currentValueColor: vdoGreen },
  above: { colorScales: COLOR_SCALE_ABOVE_HEALTHY_RANGE, currentValueColor: darkOrange },
} satisfies Record<Band, object>;

export function getColorScale(value: RangeValue) {
  return looks[findBand(value)];
}

/** Everything that the scale of the current weight shows. */
export function useCurrentWeightGraphData() {
  const units = useSelector(getUnitsOfMeasurement);
  const newest = useSelector(getWeightEntriesSortedData)[0];
  const knownRange = useSelector(getWeightGraphHealthyRange);
  // An empty range has no first element, and a low end of 0 is just as falsy, so both lead to the
  // default.
  const healthyRange = knownRange[0] ? knownRange : WEIGHT_DEFAULT_HEALTHY_RANGE[units];
  const { getValue, unit } = weightObject(units);
  // `findBand` takes 0 as no value, which gives the neutral colours and the text "--".
  const currentValue = getValue(newest?.weight) ?? 0;
  const { colorScales, currentValueColor } = getColorScale({ healthyRange, currentValue });
  const [low, high] = healthyRange;
  // For 180 against 120 to 160, the pointer's tip lies 2 + 20 / 120, or about 2.17, band widths
  // from the left.
  return {
    currentWeightColorScale: colorScales,
    currentWeightLabels: [`< ${low}`, `${low} - ${high} ${unit}`, `> ${high}`],
    currentWeightPointerLocation: getNewPointerLocation({ healthyRange, currentValue }),
    transformedCurrentWeightValue: `${currentValue || '--'} ${unit}`,
    currentWeightColor: currentValueColor,
    currentWeightValue: currentValue,
  };
}
